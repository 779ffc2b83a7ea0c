using System.Runtime.Intrinsics;

namespace Engine.Audio.Synthesis;

/// <summary>
/// A reverb: early reflections, each diffused, then sixteen delays with feedback. The delays' lengths drift slowly, which
/// avoids metallic ringing. High tones fade sooner than low ones.
/// </summary>
public sealed class Room
{
    private const int Lines = 16;
    private const int Size = 8192;
    private const int EarlySize = 4096;
    private const int Piece = 64;
    private const double LoopSeconds = 192;         // the drift repeats after this time, so that a track can loop

    private static readonly int[] s_lengths = [1031, 1153, 1307, 1429, 1583, 1709, 1871, 1999, 2141, 2293, 2437, 2593, 2749, 2903, 3067, 3251];
    private static readonly (int Left, int Right, float Level)[] s_early =
        [(311, 397, 0.50f), (587, 521, -0.42f), (877, 983, 0.36f), (1229, 1117, 0.30f), (1597, 1741, -0.25f), (2113, 1979, 0.21f)];
    private static readonly int[] s_rough = [113, 162, 241, 399, 127, 179, 269, 367];     // lengths of four all-pass filters left and four right

    private readonly float[][] _rough = [.. s_rough.Select(length => new float[length])];
    private readonly int[] _roughAt = new int[s_rough.Length];
    private readonly float[] _lines = SampleBuffers.Lend(Lines * Size);
    private readonly float[] _before = new float[EarlySize * 2];
    private readonly float[] _delay = new float[Lines];
    private readonly float[] _drift = new float[Lines];
    private readonly float[] _read = new float[Lines];
    private readonly Vector128<float>[] _keep = new Vector128<float>[4];
    private readonly Vector128<float>[] _dull = new Vector128<float>[4];
    private readonly float _size;
    private readonly float _bright;
    private int _at;

    /// <param name="seconds">Time until the sound has died away.</param>
    /// <param name="size">1 for a hall, 0.2 for a small yard.</param>
    /// <param name="bright">Share of the high tones that remains after each reflection.</param>
    public Room(double seconds, double size = 1, double bright = 0.55)
    {
        (_size, _bright) = ((float)size, (float)bright);
        var keep = new float[Lines];
        for (int i = 0; i < Lines; i++)
            keep[i] = (float)Math.Pow(0.001, s_lengths[i] * size / (seconds * Samples.Rate));
        for (int group = 0; group < 4; group++)
            _keep[group] = Vector128.Create(keep.AsSpan(group * 4, 4));
    }

    /// <summary>Adds the reverb to the output.</summary>
    /// <param name="time">Time in seconds, for the slow drift.</param>
    public void Process(ReadOnlySpan<float> left, ReadOnlySpan<float> right, Span<float> outLeft, Span<float> outRight, double time)
    {
        for (int start = 0; start < left.Length; start += Piece)
        {
            int end = Math.Min(left.Length, start + Piece);
            SetDrift(time + (double)end / Samples.Rate);
            for (int i = start; i < end; i++)
            {
                (float toLeft, float toRight) = Answer(Diffuse(left[i], 0), Diffuse(right[i], 4));
                outLeft[i] += toLeft;
                outRight[i] += toRight;
            }
        }
    }

    private void SetDrift(double time)
    {
        for (int line = 0; line < Lines; line++)
        {
            double turn = 2 * Math.PI * time * (48 + 9 * line) / LoopSeconds + line;
            float next = s_lengths[line] * _size + 5 * _size * (float)Math.Sin(turn);
            if (_delay[line] == 0)
                _delay[line] = next;
            _drift[line] = (next - _delay[line]) / Piece;
        }
    }

    private (float Left, float Right) Answer(float inLeft, float inRight)
    {
        _at = (_at + 1) & (Size - 1);
        int early = _at & (EarlySize - 1);
        _before[early] = inLeft;
        _before[EarlySize + early] = inRight;
        float left = 0, right = 0;
        foreach ((int toLeft, int toRight, float level) in s_early)
        {
            left += level * _before[(early - (int)(toLeft * _size)) & (EarlySize - 1)];
            right += level * _before[EarlySize + ((early - (int)(toRight * _size)) & (EarlySize - 1))];
        }

        for (int line = 0; line < Lines; line++)
        {
            float back = _delay[line] += _drift[line];
            int whole = (int)back, from = line * Size;
            float a = _lines[from + ((_at - whole) & (Size - 1))], b = _lines[from + ((_at - whole - 1) & (Size - 1))];
            _read[line] = a + (back - whole) * (b - a);
        }
        Vector128<float> v0 = Damp(0), v1 = Damp(1), v2 = Damp(2), v3 = Damp(3);

        // Each delay gets an equal share of every other: first between the four groups, then within each.
        Vector128<float> half = (v0 + v1 + v2 + v3) * 0.5f;
        Write(0, v0 - half, left + inLeft);
        Write(1, v1 - half, right + inRight);
        Write(2, v2 - half, left - inLeft);
        Write(3, v3 - half, right - inRight);

        var odd = Vector128.Create(1f, -1, 1, -1);
        return (0.6f * left + 0.5f * Vector128.Sum((v0 + v2) * odd), 0.6f * right + 0.5f * Vector128.Sum((v1 + v3) * odd));
    }

    /// <summary>Four all-pass filters in a row, which turn one impulse into a short burst.</summary>
    private float Diffuse(float sample, int first)
    {
        for (int n = first; n < first + 4; n++)
        {
            float[] line = _rough[n];
            ref int at = ref _roughAt[n];
            float old = line[at], fed = sample + 0.62f * old;
            line[at] = fed;
            sample = old - 0.62f * fed;
            if (++at == line.Length)
                at = 0;
        }
        return sample;
    }

    private Vector128<float> Damp(int group)
    {
        Vector128<float> now = Vector128.Create(_read.AsSpan(group * 4, 4)) * _keep[group];
        return _dull[group] += (now - _dull[group]) * _bright + Vector128.Create(1e-18f);     // never zero, because denormal numbers are slow
    }

    private void Write(int group, Vector128<float> values, float input)
    {
        values = values - Vector128.Create(Vector128.Sum(values) * 0.5f) + Vector128.Create(0.25f, -0.25f, 0.25f, 0.25f) * input;
        for (int i = 0; i < 4; i++)
            _lines[(group * 4 + i) * Size + _at] = values[i];
    }
}
