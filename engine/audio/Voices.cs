namespace Engine.Audio;

/// <summary>Plays sounds. Without a sound device the game behaves the same, but is silent.</summary>
public sealed class Voices
{
    /// <summary>Max number of sounds at once.</summary>
    public const int Cap = 64;

    /// <summary>The same clip within this time is skipped, because it would only sound harsher.</summary>
    private const double MergeSeconds = 0.04;

    /// <summary>Max copies of a clip at once. More would only be louder.</summary>
    private const int MaxCopies = 3;

    private readonly Clock _clock;
    private readonly Log _log;
    private readonly List<Source> _sources = new(Cap);

    internal Voices(Clock clock, Log log)
    {
        _clock = clock;
        _log = log;
        Mixer = new Mixer(Master, Effects);
    }

    /// <summary>A sound has started. Measurements use it.</summary>
    public event Action<Voice>? Started;

    /// <summary>Applies to the other channels.</summary>
    public AudioChannel Master { get; } = new("Master");
    public AudioChannel Music { get; } = new("Music");
    public AudioChannel Effects { get; } = new("Effects");

    /// <summary>Number of sources created so far.</summary>
    public int SourceCount => _sources.Count;

    /// <summary>Number of sounds that have not ended, including paused ones.</summary>
    public int PlayingCount
    {
        get
        {
            int count = 0;
            foreach (Source source in _sources)
                count += source.IsTaken ? 1 : 0;
            return count;
        }
    }

    /// <summary>True if there is a sound device. Otherwise no samples need to be created.</summary>
    public bool IsAudible { get; set; }

    /// <summary>Max reduction of the mix by the limiter, in decibels.</summary>
    public float DeepestCut => Mixer.DeepestCut;

    /// <summary>Returns the volume factor with which the mixer currently keeps a crowd of effects from becoming too loud.</summary>
    public float GainOf(SoundClip effect) => effect.IsImportant ? Mixer.ImportantGain : Mixer.EffectsGain;

    internal Mixer Mixer { get; }

    /// <summary>
    /// Plays a clip. Returns a voice that has already ended if the clip started a moment ago, plays three times already, or
    /// if there is no free source and only loops are playing.
    /// </summary>
    /// <param name="side">Position between the loudspeakers, from -1 (left) to 1 (right).</param>
    public Voice Play(SoundClip clip, float volume = 1, float pitch = 1, bool isLoop = false, AudioChannel? channel = null, float side = 0)
    {
        Source? free = null, oldest = null;
        int copies = 0;
        foreach (Source source in _sources)
        {
            if (!source.IsTaken)
            {
                free ??= source;
                continue;
            }
            if (!source.CanBeStopped)
                continue;
            if (source.Clip == clip && !isLoop && !_clock.HasReachedReal(source.StartedAt + MergeSeconds))
                return default;
            if (source.Clip == clip && !isLoop && ++copies == MaxCopies)
                return default;
            if (oldest is null || source.StartedAt < oldest.StartedAt)
                oldest = source;
        }
        free ??= _sources.Count < Cap ? AddSource() : oldest;
        if (free is null)
            return default;
        free.Start(clip, channel ?? Effects, volume, pitch, isLoop, side);
        var voice = new Voice(free);
        Started?.Invoke(voice);
        return voice;
    }

    /// <summary>Plays a long sound from its file in a loop, on the music channel, until it is disposed.</summary>
    public SoundStream Stream(string path) => new(path, Music, Mixer, _log);

    /// <summary>Creates sources in advance.</summary>
    public void Prepare(int count)
    {
        while (_sources.Count < Math.Min(count, Cap))
            AddSource();
    }

    /// <summary>Pauses everything that plays on a channel. Sounds that start later are audible.</summary>
    public void PauseAll(AudioChannel channel) => HoldAll(channel, true);

    /// <summary>Resumes the sounds that <see cref="PauseAll"/> has paused.</summary>
    public void ResumeAll(AudioChannel channel) => HoldAll(channel, false);

    public void StopAll(AudioChannel channel)
    {
        foreach (Source source in _sources)
        {
            if (source.IsOn(channel))
                source.Stop();
        }
    }

    /// <summary>Mixes the next block, interleaved. Called by the sound device, or by measurements without one.</summary>
    public void Render(Span<float> output) => Mixer.Render(output);

    /// <summary>Stops reading files at the end of the game.</summary>
    internal void StopStreams() => Mixer.StopStreams();

    private void HoldAll(AudioChannel channel, bool isHeld)
    {
        foreach (Source source in _sources)
        {
            if (source.IsOn(channel))
                source.SetHold(isHeld);
        }
    }

    private Source AddSource()
    {
        var source = new Source(_sources.Count, _clock, Mixer);
        _sources.Add(source);
        return source;
    }
}
