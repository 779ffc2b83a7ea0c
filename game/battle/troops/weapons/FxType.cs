/// <summary>When a troop's weapon plays the effect at its muzzle.</summary>
public enum FxType
{
    PerBurst,
    PerShot,

    /// <summary>Plays from the first shot of a burst to its end.</summary>
    Continuous,
}
