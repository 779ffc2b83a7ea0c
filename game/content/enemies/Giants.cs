/// <summary>Twice as tall as a walker, and ten times as strong.</summary>
public static class Giants
{
    public static Template ShieldGiant => Template.Of("enemy/shield-giant", o =>
    {
        o.AddEnemy(Creatures.ShieldGiant, new EnemyShieldBig(), radius: 2.6f,
            health: (300, 44), damage: (18, 2.2f), gold: (30, 1.8f), speed: (3.5f, 4.5f), range: 3.5f, power: 12, size: EnemySize.Giant);
        o.AddShield(new Vector3(0, 3.3f, 3.6f), new Vector3(6.4f, 7.4f, 1.2f), (_, pieces) => new Zombie_Giant_Shield { shieldPieces = pieces });
    });

    public static Template Brute => Template.Of("enemy/brute", o => o.AddEnemy(Creatures.Brute, new Zombie_Hulk(), radius: 2.8f,
        health: (380, 52), damage: (22, 2.6f), gold: (36, 2.1f), speed: (4, 5), range: 3.5f, power: 14, size: EnemySize.Giant));
}
