using System.Runtime.CompilerServices;

namespace Engine.UI;

/// <summary>A letter at its exact pixel size: its region in the atlas, and its offset from the pen position.</summary>
/// <remarks>
/// The drawing library renders the outline at four times the size, or twice for large letters. Each texel gets its exact coverage, for a sharp fill,
/// and its distance to the outline, for border and shadow. Two things keep small text sharp: four horizontal subpixel
/// positions, and heights that are adjusted so that lowercase and capital letters end on whole pixels.
/// </remarks>
internal readonly record struct Glyph(Region Region, int Left, int Top)
{
    /// <summary>Samples per texel, in both directions.</summary>
    private const int Samples = 8;

    public readonly record struct Key(FontWeight Weight, int Size, char Code, int Phase);

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]      // the first picture waits for it
    public static Glyph Make(Key key, Atlas atlas)
    {
        FontFile font = FontFile.Of(key.Weight);
        int times = key.Size <= 80 ? 4 : 2, pad = Math.Clamp(key.Size / 5, 3, 40);
        using var large = new LargeGlyph(font, key.Code, key.Size * times);
        float shift = key.Phase / 4f;

        int left = (int)MathF.Floor(((float)large.Left / times) + shift) - pad;
        int right = (int)MathF.Ceiling(((float)(large.Left + large.Width) / times) + shift) + pad;
        int top = (int)MathF.Floor((float)large.Top / times) - pad - 1;
        int bottom = (int)MathF.Ceiling((float)(large.Top + large.Height) / times) + pad + 1;
        int width = right - left, height = bottom - top;

        var heights = new Heights(font, key.Size);
        DistanceField field = large.MeasureDistances((pad * times) + times);
        uint[] texels = new uint[width * height];
        Span<int> rows = stackalloc int[Samples];
        for (int y = 0; y < height; y++)
        {
            for (int i = 0; i < Samples; i++)
                rows[i] = (int)MathF.Floor(heights.Unstretch(top + y + ((i + 0.5f) / Samples)) * times);
            for (int x = 0; x < width; x++)
            {
                int sum = 0;
                for (int i = 0; i < Samples; i++)
                {
                    int column = (int)MathF.Floor((left + x + ((i + 0.5f) / Samples) - shift) * times);
                    foreach (int row in rows)
                        sum += large.At(column, row);
                }
                // Light letters on a dark background look thin when they are blended without gamma, so half tones are raised a little.
                float cover = MathF.Pow(sum / (Samples * Samples * 255f), 0.8f);
                float distance = field.At((int)((left + x + 0.5f - shift) * times) - large.Left, (int)MathF.Floor(heights.Unstretch(top + y + 0.5f) * times) - large.Top) / times;
                texels[(y * width) + x] = new Color(cover, 0.5f + (distance / (2 * pad)), 0).Pack();
            }
        }
        return new Glyph(atlas.Add(width, height, texels, pad), left, top);
    }

    /// <summary>Adjusts the heights of lowercase and capital letters to whole pixels. Rows count from the baseline, downwards.</summary>
    private readonly struct Heights
    {
        private readonly float _small, _capital, _smallTo, _capitalTo;

        public Heights(FontFile font, int size)
        {
            _small = font.XHeight * size;
            _capital = font.CapHeight * size;
            _smallTo = MathF.Max(1, MathF.Round(_small));
            _capitalTo = MathF.Max(_smallTo + 1, MathF.Round(_capital));
        }

        public float Unstretch(float row) => -row switch
        {
            <= 0 => row,
            float up when up <= _smallTo => -(up * _small / _smallTo),
            float up when up <= _capitalTo => -(_small + ((up - _smallTo) * (_capital - _small) / (_capitalTo - _smallTo))),
            float up => -(_capital + up - _capitalTo),
        };
    }
}
