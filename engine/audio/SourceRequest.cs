namespace Engine.Audio;

/// <summary>The state that a source requests from the mixer. Without a channel it is silent.</summary>
/// <param name="Side">Position between the loudspeakers, from -1 (left) to 1 (right).</param>
internal readonly record struct SourceRequest(uint Turn, SoundClip Clip, AudioChannel? Channel, float Volume, float Pitch, float Side, bool IsLoop, bool IsPaused)
{
    // Both factors are 1 in the middle, and their power is the same everywhere.
    public float Left { get; } = MathF.Sqrt(1 - Side);
    public float Right { get; } = MathF.Sqrt(1 + Side);
}
