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
    private readonly SourceRequest[] _requests = new SourceRequest[Voices.Cap];
    private readonly SourceRequest[] _current = new SourceRequest[Voices.Cap];
    private readonly SourcePlayback[] _playbacks = new SourcePlayback[Voices.Cap];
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

    public void Follow(int source, SourceRequest request)
    {
        lock (_lock)
            _requests[source] = request;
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
            _requests.CopyTo(_current, 0);
            streams = _streams;
        }
        CountLoops();
        _important.Clear(left.Length);
        _effects.Clear(left.Length);
        _others.Clear(left.Length);
        for (int i = 0; i < _current.Length; i++)
        {
            ref readonly SourceRequest request = ref _current[i];
            ref SourcePlayback playback = ref _playbacks[i];
            if (request.Channel is null || playback.Turn != request.Turn)
            {
                playback.FadeOut(BusOf(playback.Request));            // what has been stopped or replaced
                if (request.Channel is null)
                    continue;
                playback = new SourcePlayback(request);
            }
            float gain = request.Channel == effects ? 1 : request.Channel.Gain * master.Gain;
            playback.Add(request, request.IsLoop ? gain * _loopGains[i] : gain, BusOf(request));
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

    private Bus BusOf(in SourceRequest request) => request.Channel != effects ? _others : request.Clip.IsImportant ? _important : _effects;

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
