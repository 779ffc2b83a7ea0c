namespace Engine.Audio;

/// <summary>A playing sound. It can be kept after the sound has ended; all members have no effect then.</summary>
/// <remarks>
/// A source is reused for other sounds. The voice remembers the number of its own, so that a late stop affects no other.
/// </remarks>
public readonly struct Voice
{
    private readonly Source? _source;
    private readonly uint _turn;

    internal Voice(Source source)
    {
        _source = source;
        _turn = source.Turn;
    }

    /// <summary>True until the sound has ended, also while it is paused.</summary>
    public bool IsPlaying => Mine is not null;

    /// <summary>Same as <see cref="IsPlaying"/>, for code that handles any object that can end.</summary>
    public bool Exists() => IsPlaying;

    /// <summary>Sound that is playing. Null after its end.</summary>
    public SoundClip? Clip => Mine?.Clip;

    /// <summary>Volume from 0 to 1. 0 after the end.</summary>
    public float Volume
    {
        get => Mine?.Volume ?? 0;
        set => Mine?.SetVolume(value);
    }

    /// <summary>Playback speed. 2 is an octave higher and half as long.</summary>
    public float Pitch
    {
        get => Mine?.Pitch ?? 1;
        set => Mine?.SetPitch(value);
    }

    /// <summary>Position between the loudspeakers, from -1 (left) to 1 (right).</summary>
    public float Side => Mine?.Side ?? 0;

    public void Stop() => Mine?.Stop();

    /// <summary>Replaces the clip. Looping stays as it is.</summary>
    public Voice Replace(SoundClip clip, float volume, float pitch) => Mine?.Replace(clip, volume, pitch) ?? default;

    /// <summary>Pauses this sound together with those of <see cref="Voices.PauseAll"/>, until they resume.</summary>
    public void Hold() => Mine?.SetHold(true);

    private Source? Mine => _source is not null && _source.Turn == _turn && _source.IsTaken ? _source : null;
}
