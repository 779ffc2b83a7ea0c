namespace Engine.Audio;

/// <summary>The state that a source requests from the mixer. Without a channel it is silent.</summary>
internal readonly record struct Order(uint Turn, SoundClip Clip, AudioChannel? Channel, float Volume, float Pitch, bool IsLoop, bool IsPaused);
