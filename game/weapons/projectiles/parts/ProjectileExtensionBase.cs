/// <summary>Sits beside a projectile and adds one thing to what it does.</summary>
public abstract class ProjectileExtensionBase : Component
{
    /// <summary>The one on its object, unless the template names another.</summary>
    public Projectile Projectile { get => field ??= Object.Get<Projectile>()!; init; }

    protected override void OnCreated()
    {
        Projectile.Shot += _ =>
        {
            if (Object.IsActive && !IsBeingDestroyed)          // or it has ended at the muzzle
                OnShot();
        };
        Projectile.ReleaseRequested += (ref ProjectileReleaseRequestArgs _) => OnReleased();
    }

    /// <summary>A flight begins. A pooled projectile has many.</summary>
    protected virtual void OnShot() { }

    protected virtual void OnReleased() { }
}
