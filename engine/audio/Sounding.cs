namespace Engine.Audio;

/// <summary>Playback state of a source in the mixer: position in the clip and current level.</summary>
internal struct Sounding(in Order order)
{
    private const double One = 4294967296;          // fixed point: the lower 32 bits are the fraction of a sample
    private const float NotStarted = -1;

    private readonly bool _isLoop = order.IsLoop;
    private SoundClip? _clip = order.Clip;
    private ulong _position;
    private ulong _step = StepOf(order.Pitch);
    private float _level = NotStarted;

    public uint Turn { get; } = order.Turn;

    /// <summary>Mixes the next block as requested.</summary>
    public void Add(in Order order, float gain, Span<float> left, Span<float> right)
    {
        _step = StepOf(order.Pitch);
        if (order.IsPaused)
            FadeOut(left, right);
        else
            Add(order.Volume * gain, left, right);
    }

    /// <summary>Fades to silence within this block. Does nothing if it is silent already.</summary>
    public void FadeOut(Span<float> left, Span<float> right)
    {
        if (_level > 0)
            Add(0, left, right);
    }

    private static ulong StepOf(float pitch) => (ulong)(pitch * One);

    private void Add(float level, Span<float> left, Span<float> right)
    {
        Samples? samples = _clip?.Samples;
        if (samples is null || (level <= 0 && _level <= 0))
        {
            _position += _step * (ulong)left.Length;        // silent, but the position advances
            _level = 0;
            return;
        }

        // A sound starts at its full level to keep its attack. Later changes are gradual.
        float now = _level < 0 ? level : _level, change = (level - now) / left.Length;
        _level = level;
        ulong end = (ulong)samples.Count << 32;
        for (int i = 0; i < left.Length;)
        {
            if (_position >= end)
            {
                if (!_isLoop)
                {
                    _clip = null;
                    return;
                }
                _position %= end;
            }
            int run = (int)Math.Min((ulong)(left.Length - i), (end - _position + _step - 1) / _step);
            AddRun(samples, now + (i * change), change, left.Slice(i, run), right.Slice(i, run));
            i += run;
        }
    }

    /// <summary>Interpolates linearly between samples.</summary>
    private void AddRun(Samples samples, float level, float change, Span<float> left, Span<float> right)
    {
        const float Part = 1 / (float)One;
        short[] data = samples.Data;
        level /= 32768;
        change /= 32768;
        if (samples.Channels == 1)
        {
            for (int i = 0; i < left.Length; i++)
            {
                int at = (int)(_position >> 32);
                float sample = (data[at] + ((uint)_position * Part * (data[at + 1] - data[at]))) * level;
                left[i] += sample;
                right[i] += sample;
                level += change;
                _position += _step;
            }
            return;
        }
        for (int i = 0; i < left.Length; i++)
        {
            int at = (int)(_position >> 32) * 2;
            float part = (uint)_position * Part;
            left[i] += (data[at] + (part * (data[at + 2] - data[at]))) * level;
            right[i] += (data[at + 1] + (part * (data[at + 3] - data[at + 1]))) * level;
            level += change;
            _position += _step;
        }
    }
}
