/// <summary>Automatic movement of a gun's part.</summary>
public readonly record struct GunPart()
{
    /// <summary>Distance of the recoil.</summary>
    public float Recoil { get; init; }

    /// <summary>Index of the muzzle whose shots move the part. -1: every shot.</summary>
    public int Muzzle { get; init; } = -1;

    /// <summary>Local axis of the rotation.</summary>
    public Vector3 SpinAxis { get; init; }

    /// <summary>Degrees per second without firing.</summary>
    public float SpinIdle { get; init; }

    /// <summary>Additional degrees per second while firing.</summary>
    public float SpinFire { get; init; }

    /// <summary>Amplitude of an up and down movement.</summary>
    public float Float { get; init; }

    /// <summary>True: the brightness follows the weapon's charge.</summary>
    public bool Charges { get; init; }

    /// <summary>True: a visible projectile such as a rocket, which is hidden from the shot until the muzzle is loaded again.</summary>
    public bool IsLoad { get; init; }

    internal bool Moves => Recoil != 0 || SpinIdle != 0 || SpinFire != 0 || Float != 0;
}
