using Engine.Audio.Synthesis;

/// <summary>A sound of the game. It has several takes, and each play differs a little, so that nothing sounds like a machine.</summary>
/// <remarks>There is one object for each, because it holds the clips that are being made for it.</remarks>
public sealed record AudioEvent
{
    private const int Variants = 3;
    private const float DefaultExtraVolume = 0.3f;

    static AudioEvent() => Statics.ResetWith(() => DebugExtraVolume = DefaultExtraVolume);

    /// <summary>Added to every volume: nothing plays quietly. What sounds often must be quiet in its clip.</summary>
    public static float DebugExtraVolume { get; set; } = DefaultExtraVolume;

    public SoundClip[] AudioClips { get; init; } = [];
    public RangedFloat Volume { get; init; } = (0.5f, 0.75f);
    public RangedFloat Pitch { get; init; } = (0.95f, 1.05f);

    /// <summary>How its clips are made. None: they are given.</summary>
    public Recipe? Recipe { get; private init; }

    /// <summary>False is a mistake in the authored data, and is logged.</summary>
    public bool HasClips
    {
        get
        {
            if (AudioClips.Length == 0)
                Game.Current.Log.Error("There are NO Audio Clips in the AudioEvent data asset!");
            return AudioClips.Length > 0;
        }
    }

    public static implicit operator AudioEvent(Recipe recipe) => new()
    {
        Recipe = recipe,
        AudioClips = [.. Enumerable.Range(0, Variants).Select(_ => new SoundClip(recipe.Name, (float)recipe.Seconds))],
    };

    /// <returns>What plays. Dead when nothing does; asking it is harmless.</returns>
    public Voice Play(bool loop = false)
    {
        if (AudioClips.Length == 0 || !AudioManager.Instance.Exists())
            return default;
        // Drawn without a sound device too: a silent game takes the same course.
        SoundClip clip = DrawClip();
        float volume = Math.Clamp(Volume.Random + DebugExtraVolume, 0, 1);
        return Game.Current.Voices.Play(clip, volume, Pitch.Random, loop);
    }

    /// <summary>Takes the place of what plays there. Nothing happens when that is over.</summary>
    public Voice Invoke(Voice source) =>
        AudioClips.Length > 0 && source.IsPlaying ? source.Replace(DrawClip(), Volume.Random, Pitch.Random) : default;

    public SoundClip[]? GetClips() => AudioClips.Length > 0 ? AudioClips : null;

    /// <summary>Until then its clips are silent.</summary>
    public void Fill(Samples[] takes)
    {
        for (int i = 0; i < takes.Length; i++)
            AudioClips[i].Samples = takes[i];
    }

    private SoundClip DrawClip() => AudioClips[Game.Current.Random.Range(0, AudioClips.Length)];
}
