using Engine.Platform;
using Raylib_cs;
using Pixel = Raylib_cs.Color;

namespace Engine.Render;

/// <summary>All <see cref="SpriteShape"/>s in one texture with 8 × 4 cells, painted once.</summary>
internal static unsafe class SpriteAtlas
{
    private const int Columns = 8, Rows = 4, Size = 256;

    /// <summary>The texture and its smaller copies, each half as large, down to a single point.</summary>
    private const int Levels = 12;

    /// <summary>Paints the shapes, or reads those of an earlier run. Any thread may call this.</summary>
    public static byte[] Paint()
    {
        int points = Enumerable.Range(0, Levels).Sum(level => Math.Max(1, Size * Columns >> level) * Math.Max(1, Size * Rows >> level));
        return ComputedFiles.Get(ComputedFiles.KeyOf(nameof(SpriteAtlas)), points * sizeof(Pixel), () => Paint(points));
    }

    public static Texture2D Load(byte[] pixels)
    {
        Texture2D texture;
        fixed (byte* first = pixels)
        {
            texture = Raylib.LoadTextureFromImage(new Image
            {
                Data = first, Width = Size * Columns, Height = Size * Rows, Mipmaps = Levels, Format = PixelFormat.UncompressedR8G8B8A8,
            });
        }
        Raylib.SetTextureFilter(texture, TextureFilter.Bilinear);       // from the nearest size alone: mixing two costs twice as much, and smoke does not show it
        return texture;
    }

    private static byte[] Paint(int points)
    {
        Image image = Raylib.GenImageColor(Size * Columns, Size * Rows, new Pixel(255, 255, 255, 0));
        var pixels = (Pixel*)image.Data;
        Parallel.For(0, Enum.GetValues<SpriteShape>().Length, index =>
        {
            var painter = new SpritePainter((SpriteShape)index);
            Pixel* field = pixels + (index / Columns * Size * Size * Columns) + (index % Columns * Size);
            for (int y = 0; y < Size; y++)
            {
                for (int x = 0; x < Size; x++)
                {
                    var at = new Vector2(((x + 0.5f) / Size * 2) - 1, 1 - ((y + 0.5f) / Size * 2));
                    (float light, float cover) = painter.Paint(at);
                    float border = Math.Clamp((1 - MathF.Max(MathF.Abs(at.X), MathF.Abs(at.Y))) * 24, 0, 1);    // transparent borders, so that cells do not bleed into each other
                    field[(y * Size * Columns) + x] =
                        new Pixel((byte)(Math.Clamp(light, 0, 1) * 255), (byte)255, (byte)255, (byte)(Math.Clamp(cover, 0, 1) * border * 255));
                }
            }
        });
        Raylib.ImageMipmaps(ref image);
        byte[] all = new ReadOnlySpan<byte>(image.Data, points * sizeof(Pixel)).ToArray();
        Raylib.UnloadImage(image);
        return all;
    }
}
