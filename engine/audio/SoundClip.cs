namespace Engine.Audio;

/// <summary>A sound as it can be played, again and again.</summary>
/// <remarks>
/// Its length is known from the start; its samples may come later, from a worker that is still making them. Until then
/// it plays as silence of that length, so a game runs the same way whether its sounds are there or not.
/// </remarks>
public sealed class SoundClip(string name, float seconds)
{
    private volatile Samples? _samples;

    public string Name => name;

    /// <summary>At its own pitch.</summary>
    public float Seconds => seconds;

    public Samples? Samples
    {
        get => _samples;
        set => _samples = value;
    }
}
