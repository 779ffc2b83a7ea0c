/// <summary>Small ones that shoot.</summary>
public static class Spitters
{
    public static Template Spitter => Template.Of("enemy/spitter", o => o.AddEnemy(Creatures.Spitter,
        new EnemyAcidSpitter { projectile = EnemyShots.Acid, maxSpread = 3, explosionRadius = 4 }, radius: 1.5f,
        health: (120, 5), damage: (6, 0.7f), gold: (9, 0.48f), speed: (6, 8), range: 22, power: 2.4f));

    public static Template Squidling => Template.Of("enemy/squidling", o =>
    {
        o.AddEnemy(Creatures.Squidling, new Zombie_Squidling { projectile = EnemyShots.Acid }, radius: 1.6f,
            health: (125, 6.5f), damage: (6, 0.8f), gold: (9, 0.54f), speed: (7, 10), range: 22, power: 2.6f);
        o.Add(new SquidlingAnimatorEvents());
    });

    public static Template BugTurret => Template.Of("enemy/bug-turret", o => o.AddEnemy(Creatures.BugTurret,
        new Enemy_Bug_Turret { projectile = EnemyShots.Acid, maxSpread = 3, explosionRadius = 4 }, radius: 2,
        health: (90, 15), damage: (8, 1), gold: (12, 0.72f), speed: (5, 7), range: 26, power: 4.5f));
}
