namespace Engine.Audio;

/// <summary>
/// Keeps peaks below a ceiling without audible distortion. It looks 3 ms ahead, so that the level is down before the peak
/// arrives, and delays the output by that time.
/// </summary>
public sealed class Limiter(float ceiling)
{
    /// <summary>Delay in samples.</summary>
    public const int Delay = 132;

    private const float ReleaseSeconds = 0.12f;             // until most of a reduction has faded

    private static readonly float s_recovery = 1 - MathF.Exp(-1 / (ReleaseSeconds * Samples.Rate));

    private readonly float[] _left = new float[Delay];
    private readonly float[] _right = new float[Delay];

    // The applied gain is the mean of the last wanted ones. Each of them is low enough for every delayed sample, so the mean is, too.
    private readonly float[] _needed = CreateGains();
    private readonly float[] _wanted = CreateGains();
    private double _sum = Delay;
    private float _lastWanted = 1;
    private float _lowest = 1;
    private int _lowestAt;
    private float _deepest = 1;
    private int _at;

    /// <summary>The strongest reduction so far, in decibels.</summary>
    public float DeepestCut => 20 * MathF.Log10(_deepest);

    public void Process(Span<float> left, Span<float> right)
    {
        for (int i = 0; i < left.Length; i++)
        {
            float peak = MathF.Max(MathF.Abs(left[i]), MathF.Abs(right[i])), gain = (float)(_sum * (1.0 / Delay));
            _deepest = MathF.Min(_deepest, gain);
            (left[i], _left[_at]) = (_left[_at] * gain, left[i]);
            (right[i], _right[_at]) = (_right[_at] * gain, right[i]);

            AddNeededGain(peak > ceiling ? ceiling / peak : 1);
            if (++_at == Delay)
                _at = 0;
        }
    }

    private static float[] CreateGains()
    {
        var gains = new float[Delay];
        Array.Fill(gains, 1);
        return gains;
    }

    private void AddNeededGain(float needed)
    {
        _needed[_at] = needed;
        if (needed <= _lowest)
            (_lowest, _lowestAt) = (needed, _at);
        else if (_lowestAt == _at)          // the lowest one has just been replaced
            (_lowest, _lowestAt) = FindLowest();
        _lastWanted = MathF.Min(_lowest, _lastWanted + ((1 - _lastWanted) * s_recovery));
        _sum += _lastWanted - _wanted[_at];
        _wanted[_at] = _lastWanted;
    }

    private (float Gain, int At) FindLowest()
    {
        int lowest = 0;
        for (int i = 1; i < Delay; i++)
        {
            if (_needed[i] < _needed[lowest])
                lowest = i;
        }
        return (_needed[lowest], lowest);
    }
}
