namespace Engine.Audio;

/// <summary>A source as the mixer sees it: how far it has come in its clip, and how loud it is just now.</summary>
internal struct Sounding(in Order order)
{
    private const double One = 4294967296;          // the lower half of a position is the way to the next sample
    private const float Unheard = -1;

    private readonly bool _isLoop = order.IsLoop;
    private SoundClip? _clip = order.Clip;
    private ulong _position;
    private ulong _step = StepOf(order.Pitch);
    private float _level = Unheard;

    public uint Turn { get; } = order.Turn;

    /// <summary>Adds the next piece, as the source wants it.</summary>
    public void Add(in Order order, float gain, Span<float> left, Span<float> right)
    {
        _step = StepOf(order.Pitch);
        if (order.IsPaused)
            FadeOut(left, right);
        else
            Add(order.Volume * gain, left, right);
    }

    /// <summary>Falls silent within this piece. Silent already, it stands still.</summary>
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
            _position += _step * (ulong)left.Length;        // nothing to hear, but time goes by
            _level = 0;
            return;
        }

        // A sound begins at its full loudness, or it would lose its edge. Later changes glide.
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

    /// <summary>Between two samples lies a straight line.</summary>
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
