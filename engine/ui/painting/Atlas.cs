using System.Buffers;
using Raylib_cs;

namespace Engine.UI;

/// <summary>One texture for letters, icons and pictures, so that the whole interface needs one draw call.</summary>
/// <remarks>Pictures are drawn into it at their first use, at the exact size on the screen.</remarks>
internal sealed unsafe class Atlas
{
    private const int LargestSize = 8192, Border = 1;

    private readonly AtlasCache<(Picture Picture, int Pixels), Region> _pictures;
    private readonly AtlasCache<Glyph.Key, Glyph> _letters;
    private int _x, _y, _shelf;

    public Atlas()
    {
        _pictures = new(this, key => Add(key.Pixels, key.Pixels, key.Picture.Paint(key.Pixels)));
        _letters = new(this, key => Glyph.Make(key, this));
        Texture = MakeTexture(2048);
    }

    public Texture2D Texture { get; private set; }

    /// <summary>Increases each time the atlas is emptied. Regions of an older generation are invalid.</summary>
    public int Generation { get; private set; } = 1;

    public Region Find(Picture picture, int pixels) => _pictures.Get((picture, pixels));

    /// <summary>Adds the glyphs of a text.</summary>
    public void Fill(TextBlock text)
    {
        int size = TextBlock.PixelSize(text.Style, text.Scale);
        text.Generation = Generation;
        foreach (ref Letter letter in text.Letters)
        {
            if (letter.Picture is not null)
            {
                letter.Region = Find(letter.Picture, letter.Side);
                continue;
            }
            Glyph glyph = _letters.Get(new Glyph.Key(text.Style.Weight, size, letter.Code, letter.Phase));
            (letter.Region, letter.Left, letter.Top) = (glyph.Region, glyph.Left, glyph.Top);
        }
    }

    /// <summary>Adds a picture with a transparent border, which a scaled picture blends with. Empties the atlas first if it is full.</summary>
    public Region Add(int width, int height, ReadOnlySpan<uint> pixels, float range = 0)
    {
        int outerWidth = width + (2 * Border), outerHeight = height + (2 * Border);
        if (_x + outerWidth > Texture.Width)
        {
            _x = 0;
            _y += _shelf;
            _shelf = 0;
        }
        if (_y + outerHeight > Texture.Height)
            Clear();
        uint[] bordered = ArrayPool<uint>.Shared.Rent(outerWidth * outerHeight);
        Array.Clear(bordered);
        for (int row = 0; row < height; row++)
            pixels.Slice(row * width, width).CopyTo(bordered.AsSpan(((row + Border) * outerWidth) + Border));
        fixed (uint* first = bordered)
            Raylib.UpdateTextureRec(Texture, new Rectangle(_x, _y, outerWidth, outerHeight), first);
        ArrayPool<uint>.Shared.Return(bordered);
        var region = new Region(_x + Border, _y + Border, width, height, range);
        _x += outerWidth;
        _shelf = Math.Max(_shelf, outerHeight);
        return region;
    }

    /// <summary>Empties the atlas and doubles its size, for an interface that does not fit into it.</summary>
    public void Enlarge()
    {
        if (Texture.Width < LargestSize)
        {
            Raylib.UnloadTexture(Texture);
            Texture = MakeTexture(Texture.Width * 2);
        }
        Clear();
    }

    private static Texture2D MakeTexture(int size)
    {
        Raylib_cs.Image blank = Raylib.GenImageColor(size, size, Raylib_cs.Color.Blank);
        Texture2D texture = Raylib.LoadTextureFromImage(blank);
        Raylib.UnloadImage(blank);
        Raylib.SetTextureFilter(texture, TextureFilter.Bilinear);
        Raylib.SetTextureWrap(texture, TextureWrap.Clamp);
        return texture;
    }

    private void Clear()
    {
        _x = _y = _shelf = 0;
        Generation++;
    }
}
