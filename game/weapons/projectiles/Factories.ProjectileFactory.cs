using Orvane.Duskmere.Gameplay;

namespace Orvane.Duskmere.Factories;

/// <summary>Creates projectiles from pools and returns them after their flight.</summary>
public sealed class ProjectileFactory : IProjectileFactory
{
    private static readonly Action<PreInitializationArgs> s_prepare = args =>
    {
        if (args.isNewInstance && args.instance.Get<Projectile>() is { } projectile)
            projectile.ReleaseRequested += s_returnToPool;
    };

    private static readonly ProjectileReleaseRequestHandler s_returnToPool = (ref ProjectileReleaseRequestArgs request) =>
    {
        request.Handle();
        ObjectPools.Return(request.Projectile);
    };

    public Projectile GetProjectile(Template template) => InternalGetProjectile(ObjectPools.WithInit(template));

    public Projectile GetProjectile(Template template, Vector3 position, Quaternion rotation) =>
        InternalGetProjectile(ObjectPools.WithInit(template).WithPosition(position).WithRotation(rotation));

    private static Projectile InternalGetProjectile(IInitializationSettings request) => request.WithPreInitialization(s_prepare).GetOrCreate().Get<Projectile>()!;
}
