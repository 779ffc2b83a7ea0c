public static class Crabs
{
    public static Template Red => Template.Of("enemy/red-crab", o => o.AddEnemy(Creatures.RedCrab, new Zombie_Crab_Red(), radius: 3,
        health: (170, 26), damage: (12, 1.5f), gold: (18, 1.05f), speed: (4, 6), range: 3, power: 7, size: EnemySize.Crab));

    public static Template Green => Template.Of("enemy/green-crab", o =>
    {
        o.AddEnemy(Creatures.GreenCrab, new Zombie_Crab_Green { projectile = EnemyShots.Acid, maxSpread = 3, explosionRadius = 5 }, radius: 3,
            health: (160, 24), damage: (10, 1.3f), gold: (21, 1.08f), speed: (4, 5), range: 24, power: 7, size: EnemySize.Crab);
        o.AddShield(new Vector3(0, 2, 4.2f), new Vector3(6.2f, 5, 1.2f), (claws, pieces) => new Zombie_Crab_Shield { realClaws = claws, fakeClaws = pieces });
    });
}
