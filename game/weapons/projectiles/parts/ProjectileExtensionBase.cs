/// <summary>Component that adds one behaviour to the projectile on the same object.</summary>
public abstract class ProjectileExtensionBase : Component
{
    /// <summary>Projectile on the same object, unless the template sets another.</summary>
    public Projectile Projectile { get => field ??= Object.Get<Projectile>()!; init; }

    protected override void OnCreated()
    {
        Projectile.Shot += _ =>
        {
            if (Object.IsActive && !IsBeingDestroyed)          // false if the flight has already ended at the muzzle
                OnShot();
        };
        Projectile.ReleaseRequested += (ref ProjectileReleaseRequestArgs _) => OnReleased();
    }

    /// <summary>Called at the start of each flight. Pooled projectiles have several.</summary>
    protected virtual void OnShot() { }

    protected virtual void OnReleased() { }
}
