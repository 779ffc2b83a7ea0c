namespace Engine.Audio;

/// <summary>A sound that plays. Keep it as long as you like: once the sound is over, it is dead, and everything on it does nothing.</summary>
/// <remarks>
/// A source goes on to play other sounds. This knows which of them was its own, so stopping it late silences no stranger.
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

    /// <summary>It is not over yet. True in a pause as well.</summary>
    public bool IsPlaying => Mine is not null;

    /// <summary>The question that is asked of everything that can go away.</summary>
    public bool Exists() => IsPlaying;

    /// <summary>The length of the clip; 0 when it is over.</summary>
    public float Seconds => Mine?.Clip.Seconds ?? 0;

    /// <summary>0 to 1. 0 when it is over.</summary>
    public float Volume
    {
        get => Mine?.Volume ?? 0;
        set => Mine?.SetVolume(value);
    }

    /// <summary>1 is the clip's own; 2 is an octave higher and takes half as long.</summary>
    public float Pitch
    {
        get => Mine?.Pitch ?? 1;
        set => Mine?.SetPitch(value);
    }

    public void Stop() => Mine?.Stop();

    /// <summary>Lets another clip take the place of this one, looping as this one does.</summary>
    public Voice Replace(SoundClip clip, float volume, float pitch) => Mine?.Replace(clip, volume, pitch) ?? default;

    public void Pause() => Mine?.SetPause(true);

    public void Resume() => Mine?.SetPause(false);

    /// <summary>It joins those that <see cref="Voices.PauseAll"/> holds, and goes on with them.</summary>
    public void Hold() => Mine?.SetHold(true);

    private Source? Mine => _source is not null && _source.Turn == _turn && _source.IsTaken ? _source : null;
}
