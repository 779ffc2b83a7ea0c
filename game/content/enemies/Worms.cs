public static class Worms
{
    public static Template Biting => Template.Of("enemy/worm-m", o => o.AddEnemy(Creatures.WormM, new Zombie_Bugworm_Melee(), radius: 1.8f,
        health: (110, 17), damage: (9, 1.1f), gold: (12, 0.72f), speed: (5, 7), range: 3, power: 4.5f));

    public static Template Spraying => Template.Of("enemy/worm-r", o => o.AddEnemy(Creatures.WormR, new Zombie_Bugworm_Ranged { projectile = EnemyShots.Acid }, radius: 1.8f,
        health: (80, 13), damage: (8, 1), gold: (12, 0.72f), speed: (5, 6), range: 24, power: 4));
}
