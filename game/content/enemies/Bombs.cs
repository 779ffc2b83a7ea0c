using static EnemyKit;

/// <summary>Enemies that explode.</summary>
public static class Bombs
{
    public static Template BombBug => Template.Of("enemy/bomb-bug", o => o.AddEnemy(Creatures.BombBug,
        new Enemy_Bug_Explosive { explosionEffect = BugBlast, explosionRadius = 5, FuseSfx = SignalSounds.BombSwelling }, radius: 1.6f,
        health: FromWave(6, 18, 28), damage: (30, 12.5f), gold: (2, 0), speed: (7, 9), range: 3, power: 2));

    public static Template Fat => Template.Of("enemy/fat", o => o.AddEnemy(Creatures.Fat,
        new EnemyExplosiveFat { explosionEffect = FatBlast, explosionRadius = 7, FuseSfx = SignalSounds.BombSwelling }, radius: 2,
        health: (0, 25.6f), damage: (0, 4.6f), gold: (6.2f, 0.3f), speed: (4, 4.5f), range: 3, power: 4));

    /// <summary>Explosion with a radius of 1.</summary>
    public static Template BugBlast => Blasts.Fire(1);

    public static Template FatBlast => Blasts.Fire(7);
}
