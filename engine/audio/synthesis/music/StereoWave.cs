namespace Engine.Audio.Synthesis;

/// <summary>Output of an instrument: two channels, or the same wave twice.</summary>
public readonly record struct StereoWave(Wave Left, Wave Right)
{
    public bool HasWidth => Left != Right;

    public static implicit operator StereoWave(Wave wave) => new(wave, wave);

    /// <summary>Applies a change to both channels.</summary>
    public StereoWave Each(Func<Wave, Wave> change)
    {
        Wave left = change(Left);
        return new StereoWave(left, HasWidth ? change(Right) : left);
    }
}
