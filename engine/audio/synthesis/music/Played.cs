namespace Engine.Audio.Synthesis;

/// <summary>What an instrument plays: two channels, or the same wave twice when it sits in the middle.</summary>
public readonly record struct Played(Wave Left, Wave Right)
{
    public bool HasWidth => Left != Right;

    public static implicit operator Played(Wave wave) => new(wave, wave);

    /// <summary>The same for both sides.</summary>
    public Played Each(Func<Wave, Wave> change)
    {
        Wave left = change(Left);
        return new Played(left, HasWidth ? change(Right) : left);
    }
}
