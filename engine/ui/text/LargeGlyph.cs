using Raylib_cs;

namespace Engine.UI;

/// <summary>A letter as rendered by the drawing library. Pixels count from the pen position on the baseline, y down.</summary>
internal readonly unsafe struct LargeGlyph : IDisposable
{
    private readonly GlyphInfo* _info;
    private readonly byte* _pixels;

    public LargeGlyph(FontFile font, int code, int size)
    {
        // The library defines the size as ascent plus descent.
        int fullSize = (int)MathF.Round(size * (font.Ascent + font.Descent));
        fixed (byte* data = font.Data)
            _info = Raylib.LoadFontData(data, font.Data.Length, fullSize, &code, 1, FontType.Default);
        _pixels = (byte*)_info->Image.Data;
        Left = _info->OffsetX;
        Top = _info->OffsetY - (int)(font.Ascent / (font.Ascent + font.Descent) * fullSize);
        (Width, Height) = _pixels is null ? (0, 0) : (_info->Image.Width, _info->Image.Height);
    }

    public int Left { get; }
    public int Top { get; }
    public int Width { get; }
    public int Height { get; }

    public byte At(int x, int y)
    {
        x -= Left;
        y -= Top;
        return (uint)x < (uint)Width && (uint)y < (uint)Height ? _pixels[(y * Width) + x] : (byte)0;
    }

    /// <param name="border">Reach of the field beyond the letter.</param>
    public DistanceField MeasureDistances(int border)
    {
        var field = new DistanceField(Width, Height, border);
        for (int y = 0; y < Height; y++)
        {
            for (int x = 0; x < Width; x++)
            {
                if (_pixels[(y * Width) + x] >= 128)
                    field.Mark(x, y);
            }
        }
        field.Measure();
        return field;
    }

    public void Dispose() => Raylib.UnloadFontData(_info, 1);
}
