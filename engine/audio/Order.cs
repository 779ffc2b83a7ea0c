namespace Engine.Audio;

/// <summary>What a source wants to be heard now. Without a channel: nothing.</summary>
internal readonly record struct Order(uint Turn, SoundClip Clip, AudioChannel? Channel, float Volume, float Pitch, bool IsLoop, bool IsPaused);
