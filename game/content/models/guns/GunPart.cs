/// <summary>How a piece of a gun moves by itself.</summary>
public readonly record struct GunPart()
{
    /// <summary>How far a shot throws it back.</summary>
    public float Recoil { get; init; }

    /// <summary>Only shots of this muzzle move it. -1: every shot.</summary>
    public int Muzzle { get; init; } = -1;

    /// <summary>Turns round this axis of its own.</summary>
    public Vector3 SpinAxis { get; init; }

    /// <summary>Degrees a second at rest.</summary>
    public float SpinIdle { get; init; }

    /// <summary>Degrees a second more while it fires.</summary>
    public float SpinFire { get; init; }

    /// <summary>Rises and sinks by so much.</summary>
    public float Float { get; init; }

    /// <summary>Its light follows the charge of the weapon instead of burning steadily.</summary>
    public bool Charges { get; init; }

    /// <summary>A visible load, like a rocket: gone after the shot of its muzzle until it is loaded again.</summary>
    public bool IsLoad { get; init; }

    internal bool Moves => Recoil != 0 || SpinIdle != 0 || SpinFire != 0 || Float != 0;
}
