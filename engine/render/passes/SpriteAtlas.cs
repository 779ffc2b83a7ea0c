using System.Runtime.InteropServices;
using Engine.Platform;
using Raylib_cs;

namespace Engine.Render;

/// <summary>All <see cref="SpriteShape"/>s in one texture with 8 × 4 cells, painted once.</summary>
internal static unsafe class SpriteAtlas
{
    private const int Columns = 8, Rows = 4, Size = 256, Pixels = Size * Columns * Size * Rows;

    public static Texture2D Load()
    {
        Texture2D texture;
        fixed (byte* pixels = ComputedFiles.Get(ComputedFiles.KeyOf(nameof(SpriteAtlas)), Pixels * sizeof(uint), Paint))
        {
            texture = Raylib.LoadTextureFromImage(new Image
            {
                Data = pixels, Width = Size * Columns, Height = Size * Rows, Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8,
            });
        }
        Raylib.GenTextureMipmaps(ref texture);
        Raylib.SetTextureFilter(texture, TextureFilter.Bilinear);       // from the nearest size alone: mixing two costs twice as much, and smoke does not show it
        return texture;
    }

    private static byte[] Paint()
    {
        uint[] pixels = new uint[Pixels];
        Array.Fill(pixels, 0x00FFFFFFu);
        Parallel.For(0, Enum.GetValues<SpriteShape>().Length, index =>
        {
            var painter = new SpritePainter((SpriteShape)index);
            int field = (index / Columns * Size * Size * Columns) + (index % Columns * Size);
            for (int y = 0; y < Size; y++)
            {
                for (int x = 0; x < Size; x++)
                {
                    var at = new Vector2(((x + 0.5f) / Size * 2) - 1, 1 - ((y + 0.5f) / Size * 2));
                    (float light, float cover) = painter.Paint(at);
                    float border = Math.Clamp((1 - MathF.Max(MathF.Abs(at.X), MathF.Abs(at.Y))) * 24, 0, 1);    // transparent borders, so that cells do not bleed into each other
                    uint red = (uint)(Math.Clamp(light, 0, 1) * 255), alpha = (uint)(Math.Clamp(cover, 0, 1) * border * 255);
                    pixels[field + (y * Size * Columns) + x] = red | 0x00FFFF00u | (alpha << 24);
                }
            }
        });
        return MemoryMarshal.AsBytes(pixels.AsSpan()).ToArray();
    }
}
