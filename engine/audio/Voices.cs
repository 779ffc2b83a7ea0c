namespace Engine.Audio;

/// <summary>Plays sounds. Without a sound device everything goes on as if there were one.</summary>
public sealed class Voices
{
    /// <summary>So many at once. More are noise, to the ear as well.</summary>
    public const int Cap = 64;

    /// <summary>The same clip twice within this time is one sound, only harsher: the second is left out.</summary>
    private const double MergeSeconds = 0.04;

    /// <summary>Further copies of a clip would only make a crowd louder, not fuller.</summary>
    private const int MaxCopies = 3;

    private readonly Clock _clock;
    private readonly Log _log;
    private readonly List<Source> _sources = new(Cap);

    internal Voices(Clock clock, Log log)
    {
        _clock = clock;
        _log = log;
        Mixer = new Mixer(Master);
    }

    /// <summary>Over the other two.</summary>
    public AudioChannel Master { get; } = new("Master");
    public AudioChannel Music { get; } = new("Music");
    public AudioChannel Effects { get; } = new("Effects");

    /// <summary>Sources made so far. There are more only when all were busy at once.</summary>
    public int SourceCount => _sources.Count;

    /// <summary>Sounds that are not over, paused ones too.</summary>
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

    /// <summary>There is a sound device. Without one nobody needs to make sounds.</summary>
    public bool IsAudible { get; internal set; }

    /// <summary>By how many decibels the sum had to be lowered at most, to stay below full scale.</summary>
    public float DeepestCut => Mixer.DeepestCut;

    internal Mixer Mixer { get; }

    /// <summary>
    /// Plays a clip. The answer is dead from the start when the clip has begun a moment ago or sounds three times already, or when nothing but loops plays
    /// and there is no room.
    /// </summary>
    public Voice Play(SoundClip clip, float volume = 1, float pitch = 1, bool isLoop = false, AudioChannel? channel = null)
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
        free.Start(clip, channel ?? Effects, volume, pitch, isLoop);
        return new Voice(free);
    }

    /// <summary>Plays a long sound from its file, over and over, on the music channel, until it is disposed of.</summary>
    public SoundStream Stream(string path) => new(path, Music, Mixer, _log);

    /// <summary>Makes sources ahead, so that the first sounds need none.</summary>
    public void Prepare(int count)
    {
        while (_sources.Count < Math.Min(count, Cap))
            AddSource();
    }

    /// <summary>Holds what sounds on a channel now. What starts later is heard.</summary>
    public void PauseAll(AudioChannel channel) => HoldAll(channel, true);

    /// <summary>Goes on with what <see cref="PauseAll"/> has held, and with nothing else.</summary>
    public void ResumeAll(AudioChannel channel) => HoldAll(channel, false);

    public void StopAll(AudioChannel channel)
    {
        foreach (Source source in _sources)
        {
            if (source.IsOn(channel))
                source.Stop();
        }
    }

    /// <summary>What the loudspeakers get next: left, right, left, right ... The sound device asks for it; without one, whoever measures.</summary>
    public void Render(Span<float> output) => Mixer.Render(output);

    /// <summary>The game ends: nobody reads files any more.</summary>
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
