/// <summary>Arguments of the event at the end of a flight.</summary>
public record struct ProjectileReleaseRequestArgs(Projectile Projectile)
{
    /// <summary>True once a handler has taken over the projectile. Otherwise it is destroyed.</summary>
    public bool Handled { get; private set; }

    public void Handle() => Handled = true;
}
