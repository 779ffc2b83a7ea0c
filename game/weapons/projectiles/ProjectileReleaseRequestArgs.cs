/// <summary>The flight of a projectile is over, and it wants to go.</summary>
public record struct ProjectileReleaseRequestArgs(Projectile Projectile)
{
    /// <summary>Somebody has taken charge of it. Otherwise it is destroyed.</summary>
    public bool Handled { get; private set; }

    public void Handle() => Handled = true;
}
