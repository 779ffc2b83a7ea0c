using static EnemyKit;

/// <summary>Bosses, one for every fifth wave. Waves recognise bosses by "boss" in their names.</summary>
public static class Bosses
{
    public static Template Spitter => Template.Of("enemy/boss-spitter", o => AddSpitter(o,
        health: FromWave(5, 2200, 700), range: 22, EnemySize.Boss));

    /// <summary>Larger spitter of late waves.</summary>
    public static Template LargeSpitter => Template.Of("enemy/boss-large-spitter", o => AddSpitter(o,
        health: FromWave(45, 80000, 1750), range: 17, EnemySize.Boss with { Scale = 1.8f }));

    public static Template Worm => Template.Of("enemy/boss-worm", o => AddWorm(o, health: FromWave(15, 5850, 1350), range: 9, EnemySize.Boss));

    /// <summary>Larger worm of late waves.</summary>
    public static Template LargeWorm => Template.Of("enemy/boss-large-worm", o => AddWorm(o, health: FromWave(40, 64000, 1800), range: 11.5f, EnemySize.Boss with { Scale = 1.8f }));

    public static Template Squid => Template.Of("enemy/boss-squid", o => o.AddEnemy(Creatures.BossSquid, new Boss_Squidmom { projectile = EnemyShots.LargeAcid }, radius: 3.5f,
        health: FromWave(10, 5900, 1300), damage: (40, 8.2f), gold: (240, 26), speed: (8.5f, 8.5f), range: 14, power: 80, size: EnemySize.Boss));

    public static Template Brute => Template.Of("enemy/boss-brute", o =>
        AddBrute(o, Creatures.BossBrute, health: FromWave(30, 33000, 2150), damage: (0, 15.2f), gold: (330, 50), speed: 5.5f, range: 8, EnemySize.Boss, blasts: 2));

    /// <summary>Last boss of the authored waves. It comes without an escort, troops can't stop it, and shocks stop it only briefly.</summary>
    public static Template Colossus => Template.Of("enemy/boss-colossus", o =>
    {
        o.Add(new StructureTargeting());            // before the enemy, which then already has its target
        AddBrute(o, Creatures.Colossus, health: (0, 5300), damage: (0, 16), gold: (1000, 100), speed: 7, range: 10.5f, EnemySize.Colossus, blasts: 8, endsBattle: true);
    });

    private static void AddWorm(SceneObject o, (float, float) health, float range, EnemySize size)
    {
        o.AddEnemy(Creatures.BossWorm, new Boss_Wormbug(), radius: 3.5f, health, damage: FromWave(15, 178, 20), gold: (150, 28), speed: (7, 7), range, power: 60, size);
        SceneObject head = o.FindDepthFirst("Head")!;
        head.Layer = Layers.EnemyHead;
        SphereCollider target = head.Add(new SphereCollider { Radius = 3 });
        o.Get<Enemy>()!.Killed += _ => target.IsEnabled = false;
    }

    private static void AddSpitter(SceneObject o, (float, float) health, float range, EnemySize size) =>
        o.AddEnemy(Creatures.BossSpitter, new BossAcidSpitter { projectile = EnemyShots.LargeAcid, maxSpread = 3, explosionRadius = 6 }, radius: 3,
            health, damage: (11.3f, 8.73f), gold: (60, 26), speed: (7, 7), range, power: 40, size);

    private static void AddBrute(SceneObject o, Creature creature, (float, float) health, (float, float) damage, (float, float) gold, float speed, float range, EnemySize size, int blasts, bool endsBattle = false)
    {
        var brute = new Boss_Hulk_Red { projectile = EnemyShots.Fireball, shootAnimation = creature.Special!.Clip };
        o.AddEnemy(creature, brute, radius: 3.5f, health, damage, gold, speed: (speed, speed), range, power: 110, size);
        brute.shootPoint = o.FindDepthFirst("shootPoint")!;
        brute.skillChargeVFX = Fires.Gathering.Instantiate(brute.shootPoint).Get<Particles>()!;
        o.Add(new BossDeath { Blasts = blasts, EndsBattle = endsBattle, Blast = StrikeBlasts.Fire(9), LastBlast = StrikeBlasts.Fire(10 + (2 * blasts)), LastSound = BattleSounds.BuildingDestroyed });
    }
}
