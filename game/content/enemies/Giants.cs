using static EnemyKit;

/// <summary>Large enemies, twice as tall and ten times as strong as normal ones.</summary>
public static class Giants
{
    public static Template ShieldGiant => Template.Of("enemy/shield-giant", o => AddShieldGiant(o,
        health: (549, 101.4f), damage: (10, 4), gold: (15.2f, 0.9f), speed: (3.2f, 4.2f), range: 5, power: 12, EnemySize.Giant));

    /// <summary>Larger giant that leads a crowd.</summary>
    public static Template Warden => Template.Of("enemy/warden", o => AddShieldGiant(o,
        health: FromWave(23, 4914, 918), damage: FromWave(23, 61.9f, 10.3f), gold: (20, 1.2f), speed: (4.5f, 5.5f), range: 7.5f, power: 30, EnemySize.Giant with { Scale = 1.4f }));

    public static Template Brute => Template.Of("enemy/brute", o => o.AddEnemy(Creatures.Brute, new Zombie_Hulk(), radius: 2.8f,
        health: (650, 121.3f), damage: (10, 4.5f), gold: (18.2f, 1.05f), speed: (3.6f, 4.6f), range: 5.5f, power: 14, size: EnemySize.Giant));

    private static void AddShieldGiant(SceneObject o, (float, float) health, (float, float) damage, (float, float) gold, (float, float) speed, float range, float power, EnemySize size)
    {
        o.AddEnemy(Creatures.ShieldGiant, new EnemyShieldBig(), radius: 2.6f, health, damage, gold, speed, range, power, size);
        o.AddShield(new Vector3(0, 3.3f, 3.6f), new Vector3(6.4f, 7.4f, 1.2f), (_, pieces) => new Zombie_Giant_Shield { shieldPieces = pieces });
    }
}
