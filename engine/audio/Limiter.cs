namespace Engine.Audio;

/// <summary>
/// Keeps peaks below a ceiling without audible distortion. It looks 3 ms ahead, so that the level is down before the peak
/// arrives, and delays the output by that time.
/// </summary>
/// <param name="release">Seconds until most of a reduction has faded.</param>
public sealed class Limiter(float ceiling, float release = 0.12f)
{
    /// <summary>Delay in samples.</summary>
    public const int Delay = 132;

    private readonly float[] _left = new float[Delay];
    private readonly float[] _right = new float[Delay];
    private readonly float _recovery = 1 - MathF.Exp(-1 / (release * Samples.Rate));
    private float _wanted = 1;
    private float _gain = 1;
    private float _deepest = 1;
    private int _at;
    private int _hold;

    /// <summary>The strongest reduction so far, in decibels.</summary>
    public float DeepestCut => 20 * MathF.Log10(_deepest);

    public void Process(Span<float> left, Span<float> right)
    {
        for (int i = 0; i < left.Length; i++)
        {
            float peak = MathF.Max(MathF.Abs(left[i]), MathF.Abs(right[i]));
            float needed = peak > ceiling ? ceiling / peak : 1;
            if (needed <= _wanted)
                (_wanted, _hold) = (needed, Delay);
            else if (_hold-- <= 0)
                _wanted += (1 - _wanted) * _recovery;

            _gain = _wanted < _gain ? _gain + ((_wanted - _gain) * 0.05f) : _wanted;        // reaches the level within the 3 ms
            _deepest = MathF.Min(_deepest, _gain);
            (left[i], _left[_at]) = (_left[_at] * _gain, left[i]);
            (right[i], _right[_at]) = (_right[_at] * _gain, right[i]);
            if (++_at == Delay)
                _at = 0;
        }
    }
}
