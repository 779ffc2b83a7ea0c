using static WaveKit;

/// <summary>Creates the groups of a danger.</summary>
/// <param name="amount">Number of its main enemies.</param>
public delegate EnemyGroup[] Danger(int amount);

/// <summary>Groups that can break turrets. Each calls for another answer of the player, so late waves should not have the same as the wave before.</summary>
public static class Dangers
{
    /// <summary>Pauses after each danger from wave 16 on.</summary>
    public const int LatePause = 3;

    private const int MinGroups = 2, MaxLarge = 4, SmallGroups = 3, MaxSiegeGroups = 6;

    /// <summary>
    /// Shares of a wave's groups that come before the first danger and after the last one. Dangers come late, so that a player who loses turrets to them can still win.
    /// A few groups follow, so that a won battle ends soon after its last group.
    /// </summary>
    private const float ShareBefore = 0.32f, ShareAfter = 0.2f;

    /// <summary>Distance from the right edge of the field, between the turrets and the place where most enemies die.</summary>
    private const float BurrowDistance = 60;

    /// <summary>Bombs, which run to the nearest turret. Countered by squads and rockets, and in early waves by the main gun.</summary>
    public static EnemyGroup[] Blast(int bombs) => Split(bombs, (side, amount) => Group(side, (Bombs.BombBug, amount)), SmallGroups);

    /// <summary>Large bugs, which shoot from afar. Countered by the energy dome, and by squads and bunkers, which draw their shots.</summary>
    public static EnemyGroup[] Siege(int bugs) => Split(bugs, (side, amount) => Group(side, (Spitters.SiegeBug, amount)), MaxSiegeGroups);

    /// <summary>Large raptors, which are fast. Countered by squads, stuns and poison.</summary>
    public static EnemyGroup[] Hunt(int raptors) => Split(raptors, (side, amount) => Group(side, (Zombies.AlphaRaptor, amount)));

    /// <summary>Large giants, whose shields protect those behind them. Countered by squads and poison.</summary>
    public static EnemyGroup[] Wall(int giants) => Split(giants, (side, amount) => Group(side, (Giants.Warden, amount)));

    /// <summary>Large worms, which come out of the ground close to the base. Countered by squads, stuns and poison.</summary>
    public static EnemyGroup[] Ambush(int worms) => ComeOutOfGround(worms, Worms.Burrower);

    /// <summary>Small worms, which come out of the ground in the same way and spray acid. Countered by the energy dome and strikes.</summary>
    public static EnemyGroup[] SmallAmbush(int worms) => ComeOutOfGround(worms, Worms.Spraying, SmallGroups);

    /// <summary>Distributes the groups of dangers evenly over a wave, so that each can be seen and answered. Pauses at its end stay there.</summary>
    /// <param name="groups">Other groups of the wave.</param>
    /// <param name="dangers">Groups of the dangers, in their order.</param>
    /// <param name="pause">Number of pauses after each danger. They give time to shoot the rest and to repair. Without them, late waves destroy either no turret or all. Siege bugs have none, because they gather far from the base.</param>
    public static EnemyGroup[] Spread(EnemyGroup[] groups, EnemyGroup[] dangers, int pause)
    {
        var all = new List<EnemyGroup>(groups);
        int count = all.FindLastIndex(group => group.groupEnemies.Count > 0) + 1, before = (int)(ShareBefore * count), end = count - (int)(ShareAfter * count);
        for (int i = dangers.Length - 1; i >= 0; i--)
        {
            bool gathers = dangers[i].groupEnemies[0].Enemy.PrefabReference.Prefab == Spitters.SiegeBug;
            all.InsertRange(before + ((end - before) * (i + 1) / dangers.Length), [dangers[i], .. From(new string('-', gathers ? 0 : pause))]);
        }
        return [.. all];
    }

    private static EnemyGroup[] ComeOutOfGround(int worms, EnemyData kind, int? groups = null) =>
        Split(worms, (_, amount) => Group(1, int.MaxValue, "M", null, [(kind, amount)], BurrowDistance), groups);

    /// <summary>Distributes the enemies over a few groups at alternating sides.</summary>
    /// <param name="amount">Number of enemies.</param>
    /// <param name="make">Creates a group.</param>
    /// <param name="groups">Number of groups. Null: at least two, with up to four enemies each.</param>
    private static EnemyGroup[] Split(int amount, Func<string, int, EnemyGroup> make, int? groups = null)
    {
        int count = Math.Min(amount, groups ?? Math.Max(MinGroups, (amount + MaxLarge - 1) / MaxLarge));
        return [.. Enumerable.Range(0, count).Select(i => make(i % 2 == 0 ? "M" : "B", (amount * (i + 1) / count) - (amount * i / count)))];
    }
}
