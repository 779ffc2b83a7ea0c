using System.Runtime.CompilerServices;

namespace Engine.UI;

/// <summary>Distance of each cell to the edge of the marked shape: positive inside, negative outside.</summary>
internal sealed class DistanceField
{
    private const float Far = 1e7f;

    private readonly int _width, _height, _border;
    private readonly float[] _inside, _outside;     // squared distances to the nearest cell outside, and inside

    public DistanceField(int width, int height, int border)
    {
        (_width, _height, _border) = (width + (border * 2), height + (border * 2), border);
        _inside = new float[_width * _height];
        _outside = new float[_width * _height];
        Array.Fill(_outside, Far);
    }

    public void Mark(int x, int y)
    {
        int cell = ((y + _border) * _width) + x + _border;
        (_inside[cell], _outside[cell]) = (Far, 0);
    }

    public void Measure()
    {
        Spread(_inside);
        Spread(_outside);
    }

    /// <summary>Returns the distance at a cell. Outside of the field, that of the nearest cell counts.</summary>
    public float At(int x, int y)
    {
        int cell = (Math.Clamp(y + _border, 0, _height - 1) * _width) + Math.Clamp(x + _border, 0, _width - 1);
        return MathF.Sqrt(_inside[cell]) - MathF.Sqrt(_outside[cell]);
    }

    /// <summary>Computes exact distances in two passes of lower parabola envelopes: columns, then rows.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void Spread(float[] field)
    {
        int longest = Math.Max(_width, _height);
        float[] line = new float[longest], result = new float[longest], meet = new float[longest + 1];
        int[] apex = new int[longest];
        for (int x = 0; x < _width; x++)
        {
            for (int y = 0; y < _height; y++)
                line[y] = field[(y * _width) + x];
            SpreadLine(line.AsSpan(0, _height), result, meet, apex);
            for (int y = 0; y < _height; y++)
                field[(y * _width) + x] = result[y];
        }
        for (int y = 0; y < _height; y++)
        {
            Span<float> row = field.AsSpan(y * _width, _width);
            SpreadLine(row, result, meet, apex);
            result.AsSpan(0, _width).CopyTo(row);
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void SpreadLine(ReadOnlySpan<float> line, float[] result, float[] meet, int[] apex)
    {
        int last = 0;
        apex[0] = 0;
        meet[0] = float.NegativeInfinity;
        meet[1] = float.PositiveInfinity;
        for (int i = 1; i < line.Length; i++)
        {
            float crossing;
            while ((crossing = (line[i] + (i * i) - line[apex[last]] - (apex[last] * apex[last])) / (2 * (i - apex[last]))) <= meet[last])
                last--;
            apex[++last] = i;
            meet[last] = crossing;
            meet[last + 1] = float.PositiveInfinity;
        }
        last = 0;
        for (int i = 0; i < line.Length; i++)
        {
            while (meet[last + 1] < i)
                last++;
            int from = apex[last];
            result[i] = ((i - from) * (i - from)) + line[from];
        }
    }
}
