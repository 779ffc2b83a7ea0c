/// <summary>Large enemies, twice as tall and ten times as strong as normal ones.</summary>
public static class Giants
{
    public static Template ShieldGiant => Template.Of("enemy/shield-giant", o =>
    {
        o.AddEnemy(Creatures.ShieldGiant, new EnemyShieldBig(), radius: 2.6f,
            health: (549, 101.4f), damage: (6.83f, 5.94f), gold: (15.2f, 0.9f), speed: (2.5f, 3.5f), range: 3.5f, power: 12, size: EnemySize.Giant);
        o.AddShield(new Vector3(0, 3.3f, 3.6f), new Vector3(6.4f, 7.4f, 1.2f), (_, pieces) => new Zombie_Giant_Shield { shieldPieces = pieces });
    });

    public static Template Brute => Template.Of("enemy/brute", o => o.AddEnemy(Creatures.Brute, new Zombie_Hulk(), radius: 2.8f,
        health: (650, 121.3f), damage: (11.2f, 6.92f), gold: (18.2f, 1.05f), speed: (3, 4), range: 3.5f, power: 14, size: EnemySize.Giant));
}
