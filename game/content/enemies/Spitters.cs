using static EnemyKit;

/// <summary>Ranged enemies that spit acid.</summary>
public static class Spitters
{
    public static Template Spitter => Template.Of("enemy/spitter", o => o.AddEnemy(Creatures.Spitter,
        new EnemyAcidSpitter { projectile = EnemyShots.Acid, maxSpread = 3, explosionRadius = 4 }, radius: 1.5f,
        health: (29, 5.99f), damage: (14, 0.9f), gold: (3.3f, 0.16f), speed: (4.5f, 6), range: 22, power: 2.4f));

    public static Template Squidling => Template.Of("enemy/squidling", o =>
    {
        o.AddEnemy(Creatures.Squidling, new Zombie_Squidling { projectile = EnemyShots.Acid }, radius: 1.6f,
            health: (0, 9.68f), damage: (0, 1.4f), gold: (3.3f, 0.18f), speed: (5.5f, 7.5f), range: 22, power: 2.6f);
        o.Add(new SquidlingAnimatorEvents());
    });

    public static Template BugTurret => Template.Of("enemy/bug-turret", o => o.AddEnemy(Creatures.BugTurret,
        new Enemy_Bug_Turret { projectile = EnemyShots.Acid, maxSpread = 3, explosionRadius = 4 }, radius: 2,
        health: (92, 17), damage: (0, 1.8f), gold: (4.3f, 0.24f), speed: (4, 5.5f), range: 26, power: 4.5f));

    /// <summary>Large bug that shoots at turrets from afar.</summary>
    public static Template SiegeBug => Template.Of("enemy/siege-bug", o => o.AddEnemy(Creatures.BugTurret,
        new Enemy_Bug_Turret { projectile = EnemyShots.LargeAcid, maxSpread = 2, explosionRadius = 5 }, radius: 2,
        health: FromWave(21, 2103, 493), damage: FromWave(21, 26.5f, 8.5f), gold: (20, 1.2f), speed: (5, 6), range: 34, power: 30, size: EnemySize.Large));
}
