namespace Engine.Audio;

/// <summary>A sound that can be played any number of times.</summary>
/// <remarks>
/// Its length is known from the start, but its samples may still be created by a worker thread. Until then it plays as
/// silence of that length, so the game behaves the same with and without the samples.
/// </remarks>
public sealed class SoundClip(string name, float seconds)
{
    private volatile Samples? _samples;

    public string Name => name;

    /// <summary>Length at normal pitch.</summary>
    public float Seconds => seconds;

    /// <summary>While it plays, all other effects are quieter.</summary>
    public bool IsImportant { get; init; }

    public Samples? Samples
    {
        get => _samples;
        set => _samples = value;
    }
}
