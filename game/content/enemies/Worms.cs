public static class Worms
{
    public static Template Biting => Template.Of("enemy/worm-m", o => o.AddEnemy(Creatures.WormM, new Zombie_Bugworm_Melee(), radius: 1.8f,
        health: (0, 22.9f), damage: (0, 1.95f), gold: (4.3f, 0.24f), speed: (4, 5.5f), range: 3, power: 4.5f));

    public static Template Spraying => Template.Of("enemy/worm-r", o => o.AddEnemy(Creatures.WormR, new Zombie_Bugworm_Ranged { projectile = EnemyShots.Acid }, radius: 1.8f,
        health: (85, 15), damage: (2.67f, 3.12f), gold: (4.3f, 0.24f), speed: (4, 4.5f), range: 24, power: 4));

    /// <summary>Comes out of the ground close to the base.</summary>
    public static Template Burrower => Template.Of("enemy/burrower", o =>
    {
        o.AddEnemy(Creatures.WormM, new Zombie_Bugworm_Melee(), radius: 1.8f,
            health: (0, 100), damage: (0, 2.8f), gold: (20, 0.1f), speed: (5, 6.5f), range: 3, power: 7, size: EnemySize.Alpha);
        UnitEffects.Earth.Instantiate(o);
    });

    /// <summary>Larger and four times as strong. A few of them come instead of a crowd of burrowers.</summary>
    public static Template ElderBurrower => Template.Of("enemy/elder-burrower", o =>
    {
        o.AddEnemy(Creatures.WormM, new Zombie_Bugworm_Melee(), radius: 1.8f,
            health: (0, 430), damage: (0, 10.5f), gold: (100, 2), speed: (4.5f, 6), range: 3, power: 30, size: EnemySize.Elder);
        UnitEffects.Earth.Instantiate(o);
    });
}
