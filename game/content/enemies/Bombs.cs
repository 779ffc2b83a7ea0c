/// <summary>Those that burst.</summary>
public static class Bombs
{
    public static Template BombBug => Template.Of("enemy/bomb-bug", o => o.AddEnemy(Creatures.BombBug,
        new Enemy_Bug_Explosive { explosionEffect = BugBlast, explosionRadius = 5 }, radius: 1.6f,
        health: (65, 5.5f), damage: (20, 3), gold: (6, 0.48f), speed: (9, 12), range: 3, power: 2));

    public static Template Fat => Template.Of("enemy/fat", o => o.AddEnemy(Creatures.Fat,
        new EnemyExplosiveFat { explosionEffect = FatBlast, explosionRadius = 7 }, radius: 2,
        health: (150, 13), damage: (30, 4), gold: (12, 0.6f), speed: (5, 6), range: 3, power: 4));

    /// <summary>Made for a radius of 1.</summary>
    public static Template BugBlast => Blasts.Fire(1);

    public static Template FatBlast => Blasts.Fire(7);
}
