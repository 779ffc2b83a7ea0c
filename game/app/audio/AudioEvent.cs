using Engine.Audio.Synthesis;

/// <summary>Sound of the game. Random clips, volumes and pitches avoid a mechanical repetition.</summary>
/// <remarks>Use the same object everywhere, because its clips are filled in the background.</remarks>
public sealed record AudioEvent
{
    private const float DefaultExtraVolume = 0.3f;

    /// <summary>Position between the loudspeakers of a sound at the edge of the screen. At 1 it would be silent on the other side.</summary>
    private const float MaxSide = 0.6f;

    private static readonly RangedFloat s_defaultPitch = (0.95f, 1.05f);

    static AudioEvent() => Statics.ResetWith(() => DebugExtraVolume = DefaultExtraVolume);

    /// <summary>Added to every volume. Frequent sounds must therefore be quiet in the clip itself.</summary>
    public static float DebugExtraVolume { get; set; } = DefaultExtraVolume;

    public SoundClip[] AudioClips { get; init; } = [];
    public RangedFloat Volume { get; init; } = (0.5f, 0.75f);
    public RangedFloat Pitch { get; init; } = s_defaultPitch;

    /// <summary>Recipe that computes the clips. Null: the clips are given.</summary>
    public Recipe? Recipe { get; private init; }

    /// <summary>False is an error in the content, and is logged.</summary>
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
        Pitch = recipe.IsTuned ? 1 : s_defaultPitch,
        AudioClips = [.. Enumerable.Range(0, recipe.Variants).Select(_ => new SoundClip(recipe.Name, (float)recipe.Seconds) { IsImportant = recipe.IsImportant })],
    };

    /// <returns>The playing sound. If nothing plays, it can still be used safely.</returns>
    public Voice Play(bool loop = false) => Play(loop, side: 0);

    /// <summary>Plays it from the left or right, depending on where the position is on the screen.</summary>
    public Voice PlayAt(Vector3 position, bool loop = false)
    {
        if (Camera.Main is not { } camera)
            return Play(loop);
        float x = (camera.ToScreen(position).X / Game.Current.Window.Width * 2) - 1;
        return Play(loop, Math.Clamp(x, -1, 1) * MaxSide);
    }

    /// <summary>Replaces a playing sound. Does nothing if it has already ended.</summary>
    public Voice Invoke(Voice source) =>
        AudioClips.Length > 0 && source.IsPlaying ? source.Replace(DrawClip(), Volume.Random, Pitch.Random) : default;

    public SoundClip[]? GetClips() => AudioClips.Length > 0 ? AudioClips : null;

    /// <summary>Sets the computed clips, which are silent until then.</summary>
    public void Fill(Samples[] takes)
    {
        for (int i = 0; i < takes.Length; i++)
            AudioClips[i].Samples = takes[i];
    }

    private Voice Play(bool loop, float side)
    {
        if (AudioClips.Length == 0 || !AudioManager.Instance.Exists())
            return default;
        // Uses random numbers even without a sound device, so that a game without sound takes the same course.
        SoundClip clip = DrawClip();
        float volume = Math.Clamp(Volume.Random + DebugExtraVolume, 0, 1);
        return Game.Current.Voices.Play(clip, volume, Pitch.Random, loop, side: side);
    }

    private SoundClip DrawClip() => AudioClips[Game.Current.Random.Range(0, AudioClips.Length)];
}
