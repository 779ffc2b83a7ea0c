namespace Orvane.Duskmere.Gameplay;

/// <summary>Static access to the projectile factory, for code without injection.</summary>
public sealed class ProjectileFactory
{
    static ProjectileFactory() => Statics.ResetWith(() => Instance = null!);

    public ProjectileFactory(IProjectileFactory factory) => Instance = factory;

    public static IProjectileFactory Instance { get; private set; } = null!;
}
