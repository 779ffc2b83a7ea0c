namespace Engine.Audio;

/// <summary>Sum of several sounds, which get a common volume.</summary>
internal sealed class Bus(int maxLength)
{
    private readonly Vector2[] _samples = new Vector2[maxLength];
    private int _length;
    private float _gain = 1;

    /// <summary>Left and right.</summary>
    public Span<Vector2> Samples => _samples.AsSpan(0, _length);

    /// <summary>Mean square of both channels.</summary>
    public float Power
    {
        get
        {
            Vector2 sum = default;
            foreach (Vector2 sample in Samples)
                sum += sample * sample;
            return (sum.X + sum.Y) / _length;
        }
    }

    /// <summary>Begins the next block.</summary>
    public void Clear(int length)
    {
        _length = length;
        Samples.Clear();
    }

    /// <summary>Adds the sum to the output. The volume changes gradually from that of the last block.</summary>
    public void AddTo(Span<float> left, Span<float> right, float gain)
    {
        float now = _gain, change = (gain - now) / _length;
        for (int i = 0; i < _length; i++)
        {
            now += change;
            left[i] += _samples[i].X * now;
            right[i] += _samples[i].Y * now;
        }
        _gain = gain;
    }
}
