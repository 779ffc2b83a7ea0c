namespace Orvane.Duskmere.Gameplay;

/// <summary>The factory of projectiles, for code that the container does not make.</summary>
public sealed class ProjectileFactory
{
    static ProjectileFactory() => Statics.ResetWith(() => Instance = null!);

    public ProjectileFactory(IProjectileFactory factory) => Instance = factory;

    public static IProjectileFactory Instance { get; private set; } = null!;
}
