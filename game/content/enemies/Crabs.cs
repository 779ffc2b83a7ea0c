public static class Crabs
{
    public static Template Red => Template.Of("enemy/red-crab", o => o.AddEnemy(Creatures.RedCrab, new Zombie_Crab_Red(), radius: 3,
        health: (0, 54.9f), damage: (0, 3.9f), gold: (9.2f, 0.525f), speed: (3.8f, 5), range: 3, power: 7, size: EnemySize.Crab));

    public static Template Green => Template.Of("enemy/green-crab", o =>
    {
        o.AddEnemy(Creatures.GreenCrab, new Zombie_Crab_Green { projectile = EnemyShots.Acid, maxSpread = 3, explosionRadius = 5 }, radius: 3,
            health: (240, 44.1f), damage: (10, 2.4f), gold: (10.8f, 0.54f), speed: (3.8f, 4.8f), range: 24, power: 7, size: EnemySize.Crab);
        o.AddShield(new Vector3(0, 2, 4.2f), new Vector3(6.2f, 5, 1.2f), (claws, pieces) => new Zombie_Crab_Shield { realClaws = claws, fakeClaws = pieces });
    });
}
