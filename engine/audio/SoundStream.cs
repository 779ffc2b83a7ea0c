namespace Engine.Audio;

/// <summary>A long sound that is read from its file while it plays, in a loop without a gap.</summary>
/// <remarks>
/// All streams share one clock, which starts with the first of them. So tracks of the same length stay synchronised, even
/// if one starts later or its file is read slowly.
/// </remarks>
public sealed class SoundStream : IDisposable
{
    /// <summary>Samples that are skipped before the first sound, so that it is read in time.</summary>
    internal const int Lead = 1 << 12;

    private const int Capacity = 1 << 17;           // 3 s of buffered sound
    private const int Portion = 1 << 14;
    private const float FadeSeconds = 0.5f;

    private readonly short[] _ring = new short[Capacity * 2];
    private readonly WaveReader _file;
    private readonly AudioChannel _channel;
    private readonly Mixer _mixer;
    private readonly SynchronizationContext? _owner = SynchronizationContext.Current;
    private readonly Log _log;
    private volatile bool _isOver;
    private float _level;
    private float _fade;

    // Range of samples in the ring buffer. Both numbers continue when the sound repeats.
    private long _from;
    private long _to;

    internal SoundStream(string path, AudioChannel channel, Mixer mixer, Log log)
    {
        _file = new WaveReader(path);
        _channel = channel;
        _mixer = mixer;
        _log = log;
        if (_file.Channels != 2)
            throw new InvalidDataException($"{path} has one channel. Only sounds with two are streamed.");
        mixer.Add(this);
        new Thread(ReadAhead) { IsBackground = true, Name = "Sound stream" }.Start();
    }

    /// <summary>Volume from 0 to 1.</summary>
    public float Volume { get; set; } = 1;

    /// <summary>Seconds of buffered sound. At 0 the track is silent for a moment.</summary>
    public float SecondsAhead => Math.Max(0, Volatile.Read(ref _to) - (_mixer.Now - Beginning)) / (float)Samples.Rate;

    /// <summary>Mixer time at which all streams started. Set by the mixer.</summary>
    internal long Beginning { get; set; }

    public void Dispose()
    {
        _isOver = true;             // the reading thread closes the file
        _mixer.Remove(this);
    }

    /// <summary>Called on the thread of the sound device.</summary>
    internal void Add(long now, float gain, Span<float> left, Span<float> right)
    {
        long moment = now - Beginning, to = Volatile.Read(ref _to);
        if (moment < Volatile.Read(ref _from) || moment + left.Length > to)
        {
            _level = _fade = 0;     // not read yet, so it fades in later
            return;
        }
        _fade = Math.Min(1, _fade + left.Length / (FadeSeconds * Samples.Rate));
        float target = Math.Clamp(Volume, 0, 1) * _fade * _channel.Gain * gain;
        float level = _level / 32768, change = (target - _level) / left.Length / 32768;
        _level = target;
        for (int i = 0; i < left.Length; i++, level += change)
        {
            int at = (int)((moment + i) % Capacity) * 2;
            left[i] += _ring[at] * level;
            right[i] += _ring[at + 1] * level;
        }
    }

    private void ReadAhead()
    {
        try
        {
            while (!_isOver)
            {
                long now = _mixer.Now - Beginning;
                if (_to < now)
                {
                    Volatile.Write(ref _from, now + Lead);
                    Volatile.Write(ref _to, now + Lead);
                }
                if (_to + Portion <= Math.Max(now, 0) + Capacity)
                    ReadPortion();
                else
                    Thread.Sleep(100);
            }
        }
        catch (IOException exception)
        {
            _owner?.Post(_ => _log.Warning($"A music track has stopped: {exception.Message}"), null);
        }
        finally
        {
            _file.Dispose();
        }
    }

    /// <summary>Reads up to the end of the ring buffer or of the file.</summary>
    private void ReadPortion()
    {
        int inRing = (int)(_to % Capacity), inFile = (int)(_to % _file.Count);
        int length = Math.Min(Portion, Math.Min(Capacity - inRing, _file.Count - inFile));
        _file.Read(inFile, _ring.AsSpan(inRing * 2, length * 2));
        Volatile.Write(ref _to, _to + length);
    }
}
