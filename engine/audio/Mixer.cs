namespace Engine.Audio;

/// <summary>Mixes all voices and streams. Runs on the thread of the sound device.</summary>
/// <remarks>
/// The game thread only writes what should play. The lock protects this data, never the mixing. Levels change gradually
/// from one block to the next, so that a change of volume, a pause or a stop causes no click.
/// </remarks>
internal sealed class Mixer(AudioChannel master, AudioChannel effects)
{
    private const int PieceLength = 256;

    /// <summary>Above this number, more loops of the same sound do not make it louder.</summary>
    private const float MaxLoudLoops = 2;

    private readonly Lock _lock = new();
    private readonly Order[] _orders = new Order[Voices.Cap];
    private readonly Order[] _current = new Order[Voices.Cap];
    private readonly Sounding[] _sounding = new Sounding[Voices.Cap];
    private readonly string?[] _loops = new string?[Voices.Cap];            // name of each loop that plays
    private readonly float[] _loopGains = new float[Voices.Cap];
    private readonly Bus _important = new(PieceLength);
    private readonly Bus _effects = new(PieceLength);
    private readonly Bus _others = new(PieceLength);
    private readonly Compressor _importantCompressor = new(threshold: 0.01f);         // -20 dB
    private readonly Compressor _effectsCompressor = new(threshold: 0.004f);          // -24 dB
    private readonly Ducking _ducking = new();
    private readonly Limiter _limiter = new(0.87f);
    private readonly float[] _left = new float[PieceLength];
    private readonly float[] _right = new float[PieceLength];
    private SoundStream[] _streams = [];
    private long _now;

    /// <summary>Time since the start, in samples. All streams use it, which keeps them synchronised.</summary>
    public long Now => Volatile.Read(ref _now);

    public float DeepestCut => _limiter.DeepestCut;

    /// <summary>Current volume factor of important effects, without the player's volume.</summary>
    public float ImportantGain => _importantCompressor.Gain;

    /// <summary>Current volume factor of the other effects.</summary>
    public float EffectsGain => _effectsCompressor.Gain * _ducking.Gain;

    public void Follow(int source, Order order)
    {
        lock (_lock)
            _orders[source] = order;
    }

    public void Add(SoundStream stream)
    {
        lock (_lock)
        {
            stream.Beginning = _streams.Length > 0 ? _streams[0].Beginning : _now + SoundStream.Lead;
            _streams = [.. _streams, stream];
        }
    }

    public void Remove(SoundStream stream)
    {
        lock (_lock)
            _streams = [.. _streams.Where(other => other != stream)];
    }

    public void StopStreams()
    {
        foreach (SoundStream stream in _streams)
            stream.Dispose();
    }

    /// <summary>Mixes the next block.</summary>
    /// <param name="output">Interleaved: left, right, left, right ...</param>
    public void Render(Span<float> output)
    {
        while (output.Length > 0)
        {
            int length = Math.Min(PieceLength, output.Length / 2);
            RenderPiece(_left.AsSpan(0, length), _right.AsSpan(0, length));
            for (int i = 0; i < length; i++)
            {
                output[i * 2] = _left[i];
                output[(i * 2) + 1] = _right[i];
            }
            output = output[(length * 2)..];
        }
    }

    private void RenderPiece(Span<float> left, Span<float> right)
    {
        left.Clear();
        right.Clear();
        SoundStream[] streams;
        lock (_lock)
        {
            _orders.CopyTo(_current, 0);
            streams = _streams;
        }
        CountLoops();
        _important.Clear(left.Length);
        _effects.Clear(left.Length);
        _others.Clear(left.Length);
        for (int i = 0; i < _current.Length; i++)
        {
            ref readonly Order order = ref _current[i];
            ref Sounding sounding = ref _sounding[i];
            if (order.Channel is null || sounding.Turn != order.Turn)
            {
                sounding.FadeOut(BusOf(sounding.Order));            // what has been stopped or replaced
                if (order.Channel is null)
                    continue;
                sounding = new Sounding(order);
            }
            float gain = order.Channel == effects ? 1 : order.Channel.Gain * master.Gain;
            sounding.Add(order, order.IsLoop ? gain * _loopGains[i] : gain, BusOf(order));
        }
        AddBuses(left, right);
        foreach (SoundStream stream in streams)
            stream.Add(_now, master.Gain, left, right);
        Volatile.Write(ref _now, _now + left.Length);
        _limiter.Process(left, right);
    }

    private void AddBuses(Span<float> left, Span<float> right)
    {
        // The player's volumes apply after the compressors. Before them, they would have less effect.
        float seconds = (float)left.Length / Samples.Rate, importantPower = _important.Power, volume = effects.Gain * master.Gain;
        _effectsCompressor.Measure(_effects.Power, seconds);
        _importantCompressor.Measure(importantPower, seconds);
        _ducking.Measure(importantPower, _importantCompressor.Gain, seconds);
        _effects.AddTo(left, right, volume * EffectsGain);
        _important.AddTo(left, right, volume * ImportantGain);
        _others.AddTo(left, right, 1);
    }

    private Bus BusOf(in Order order) => order.Channel != effects ? _others : order.Clip.IsImportant ? _important : _effects;

    /// <summary>Sets the volume factors of the loops. They fall with the number of copies.</summary>
    private void CountLoops()
    {
        bool hasChanged = false;
        for (int i = 0; i < _loops.Length; i++)
        {
            string? name = _current[i] is { IsLoop: true, IsPaused: false, Channel: not null } ? _current[i].Clip.Name : null;
            hasChanged |= _loops[i] != name;
            _loops[i] = name;
        }
        for (int i = 0; i < _loops.Length && hasChanged; i++)
            _loopGains[i] = MathF.Min(1, MathF.Sqrt(MaxLoudLoops / _loops.AsSpan().Count(_loops[i])));
    }
}
