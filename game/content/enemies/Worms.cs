using static EnemyKit;

public static class Worms
{
    public static Template Biting => Template.Of("enemy/worm-m", o => o.AddEnemy(Creatures.WormM, new Zombie_Bugworm_Melee(), radius: 1.8f,
        health: (0, 22.9f), damage: (0, 1.95f), gold: (4.3f, 0.24f), speed: (4, 5.5f), range: 3, power: 4.5f));

    /// <summary>Worm that sprays acid, and can come out of the ground.</summary>
    public static Template Spraying => Template.Of("enemy/worm-r", o =>
    {
        o.AddEnemy(Creatures.WormR, new Zombie_Bugworm_Ranged { projectile = EnemyShots.Acid }, radius: 1.8f,
            health: (85, 15), damage: (10, 1), gold: (4.3f, 0.24f), speed: (4, 4.5f), range: 24, power: 4);
        UnitEffects.Earth.Instantiate(o);
    });

    /// <summary>Large worm that comes out of the ground close to the base.</summary>
    public static Template Burrower => Template.Of("enemy/burrower", o =>
    {
        o.AddEnemy(Creatures.WormM, new Zombie_Bugworm_Melee(), radius: 1.8f,
            health: FromWave(22, 5280, 740), damage: FromWave(22, 64.4f, 12.7f), gold: (20, 1.2f), speed: (4.5f, 6), range: 8, power: 30, size: EnemySize.Large);
        UnitEffects.Earth.Instantiate(o);
    });
}
