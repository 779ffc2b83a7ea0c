using static WaveKit;

/// <summary>Creates the groups of a danger.</summary>
/// <param name="amount">Number of its main enemies.</param>
public delegate EnemyGroup[] Danger(int amount);

/// <summary>Groups that can break turrets. Each calls for another answer of the player, so a wave should not have the same as the one before.</summary>
public static class Dangers
{
    private const int Arrivals = 6, ArrivalsOfBombs = 3;

    /// <summary>Share of a wave's groups that come before the first danger.</summary>
    private const float Calm = 0.1f;

    /// <summary>Distance from the left edge, behind the place where most enemies die.</summary>
    private const float Burrows = 65;

    /// <summary>Bombs run to the nearest turret. Shoot them before they arrive.</summary>
    public static EnemyGroup[] Blast(int bombs) => InTurn(bombs, (side, amount) => Group(side, (Bombs.BombBug, amount)), ArrivalsOfBombs);

    /// <summary>Large bugs shoot from afar. Send squads, and aim at them.</summary>
    public static EnemyGroup[] Siege(int bugs) => InTurn(bugs, (side, amount) => Group(side, (Spitters.SiegeBug, amount)));

    /// <summary>Large raptors are soon at a turret. Freeze or stun them.</summary>
    public static EnemyGroup[] Hunt(int raptors) => InTurn(raptors, (side, amount) => Group(side, (Zombies.AlphaRaptor, amount)));

    /// <summary>Large giants cover all others with their shields. Poison, rockets and lava reach behind them.</summary>
    public static EnemyGroup[] Wall(int giants) => InTurn(giants, (side, amount) => Group(side, (Giants.Warden, amount)));

    /// <summary>Worms come out of the ground close to the base. Keep a skill for them.</summary>
    public static EnemyGroup[] Ambush(int worms) => InTurn(worms, (_, amount) => Group(1, int.MaxValue, "M", null, [(Worms.Burrower, amount)], -Burrows));

    /// <summary>Distributes the groups of dangers evenly over a wave, so that each can be seen and answered. Pauses at its end stay there.</summary>
    public static EnemyGroup[] Spread(EnemyGroup[] groups, EnemyGroup[] dangers)
    {
        var all = new List<EnemyGroup>(groups);
        int end = all.FindLastIndex(group => group.groupEnemies.Count > 0) + 1, calm = (int)(Calm * end);
        for (int i = dangers.Length - 1; i >= 0; i--)
            all.Insert(calm + ((end - calm) * (i + 1) / dangers.Length), dangers[i]);
        return [.. all];
    }

    /// <summary>Distributes the enemies over a few groups at alternating sides.</summary>
    private static EnemyGroup[] InTurn(int amount, Func<string, int, EnemyGroup> make, int arrivals = Arrivals)
    {
        arrivals = Math.Min(amount, arrivals);
        return [.. Enumerable.Range(0, arrivals).Select(i => make(i % 2 == 0 ? "M" : "B", (amount * (i + 1) / arrivals) - (amount * i / arrivals)))];
    }
}
