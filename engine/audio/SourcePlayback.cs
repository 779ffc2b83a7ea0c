namespace Engine.Audio;

/// <summary>Playback state of a source in the mixer: position in the clip and current level.</summary>
internal struct SourcePlayback(in SourceRequest request)
{
    private const double One = 4294967296;          // fixed point: the lower 32 bits are the fraction of a sample
    private const float NotStarted = -1;

    private SoundClip? _clip = request.Clip;
    private ulong _position;
    private ulong _step = StepOf(request.Pitch);
    private float _level = request.IsLoop ? 0 : NotStarted;           // a loop starts in the middle of a wave

    /// <summary>Request with which it started.</summary>
    public SourceRequest Request { get; } = request;
    public readonly uint Turn => Request.Turn;

    /// <summary>Mixes the next block as requested.</summary>
    public void Add(in SourceRequest request, float gain, Bus bus)
    {
        _step = StepOf(request.Pitch);
        if (request.IsPaused)
            FadeOut(bus);
        else
            Add(request.Volume * gain, bus.Samples);
    }

    /// <summary>Fades to silence within this block. Does nothing if it is silent already.</summary>
    public void FadeOut(Bus bus)
    {
        if (_level > 0)
            Add(0, bus.Samples);
    }

    private static ulong StepOf(float pitch) => (ulong)(pitch * One);

    private void Add(float level, Span<Vector2> output)
    {
        Samples? samples = _clip?.Samples;
        if (samples is null || (level <= 0 && _level <= 0))
        {
            _position += _step * (ulong)output.Length;        // silent, but the position advances
            _level = 0;
            return;
        }

        // A sound starts at its full level to keep its attack. Later changes are gradual.
        float now = _level < 0 ? level : _level, change = (level - now) / output.Length;
        _level = level;
        ulong end = (ulong)samples.Count << 32;
        for (int i = 0; i < output.Length;)
        {
            if (_position >= end)
            {
                if (!Request.IsLoop)
                {
                    _clip = null;
                    return;
                }
                _position %= end;
            }
            int run = (int)Math.Min((ulong)(output.Length - i), (end - _position + _step - 1) / _step);
            AddRun(samples, now + (i * change), change, output.Slice(i, run));
            i += run;
        }
    }

    /// <summary>Interpolates linearly between samples.</summary>
    private void AddRun(Samples samples, float level, float change, Span<Vector2> output)
    {
        const float Half = 2 / (float)One;              // signed numbers convert faster
        short[] data = samples.Data;
        ulong position = _position, step = _step;           // as local variables, they stay in registers
        Vector2 sides = new Vector2(Request.Left, Request.Right) / 32768, levels = sides * level, changes = sides * change;
        if (samples.Channels == 1)
        {
            foreach (ref Vector2 sample in output)
            {
                int at = (int)(position >> 32);
                sample += levels * (data[at] + ((int)((uint)position >> 1) * Half * (data[at + 1] - data[at])));
                levels += changes;
                position += step;
            }
            _position = position;
            return;
        }
        foreach (ref Vector2 sample in output)
        {
            int at = (int)(position >> 32) * 2;
            float part = (int)((uint)position >> 1) * Half;
            sample += levels * new Vector2(data[at] + (part * (data[at + 2] - data[at])), data[at + 1] + (part * (data[at + 3] - data[at + 1])));
            levels += changes;
            position += step;
        }
        _position = position;
    }
}
