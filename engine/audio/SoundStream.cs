namespace Engine.Audio;

/// <summary>A long sound that is read from its file while it plays, over and over, without a gap.</summary>
/// <remarks>
/// All streams go by one clock, which starts with the first of them. So two tracks of the same length stay together, also
/// when one begins later or its file was slow for a moment.
/// </remarks>
public sealed class SoundStream : IDisposable
{
    /// <summary>What is skipped before the first sound, to have it read in time.</summary>
    internal const int Lead = 1 << 12;

    private const int Capacity = 1 << 17;           // 3 s ahead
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

    // The ring holds what lies between these two moments. Both count on when the sound starts over.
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

    /// <summary>0 to 1.</summary>
    public float Volume { get; set; } = 1;

    /// <summary>What has been read ahead. When nothing is left of it, the track is silent for a moment.</summary>
    public float SecondsAhead => Math.Max(0, Volatile.Read(ref _to) - (_mixer.Now - Beginning)) / (float)Samples.Rate;

    /// <summary>The moment of the mixer at which all streams began. Set by it.</summary>
    internal long Beginning { get; set; }

    public void Dispose()
    {
        _isOver = true;             // the reader closes the file
        _mixer.Remove(this);
    }

    /// <summary>On the thread of the sound device.</summary>
    internal void Add(long now, float gain, Span<float> left, Span<float> right)
    {
        long moment = now - Beginning, to = Volatile.Read(ref _to);
        if (moment < Volatile.Read(ref _from) || moment + left.Length > to)
        {
            _level = _fade = 0;     // not read yet: it comes in softly, and in time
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
            _owner?.Post(_ => _log.Warning($"A track falls silent: {exception.Message}"), null);
        }
        finally
        {
            _file.Dispose();
        }
    }

    /// <summary>Up to the next border of the ring or of the file, whichever comes first.</summary>
    private void ReadPortion()
    {
        int inRing = (int)(_to % Capacity), inFile = (int)(_to % _file.Count);
        int length = Math.Min(Portion, Math.Min(Capacity - inRing, _file.Count - inFile));
        _file.Read(inFile, _ring.AsSpan(inRing * 2, length * 2));
        Volatile.Write(ref _to, _to + length);
    }
}
