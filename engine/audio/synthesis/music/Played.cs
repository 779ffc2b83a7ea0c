namespace Engine.Audio.Synthesis;

/// <summary>Output of an instrument: two channels, or the same wave twice.</summary>
public readonly record struct Played(Wave Left, Wave Right)
{
    public bool HasWidth => Left != Right;

    public static implicit operator Played(Wave wave) => new(wave, wave);

    /// <summary>Applies a change to both channels.</summary>
    public Played Each(Func<Wave, Wave> change)
    {
        Wave left = change(Left);
        return new Played(left, HasWidth ? change(Right) : left);
    }
}
