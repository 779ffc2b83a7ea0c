using static WaveKit;

/// <summary>Creates the groups of a danger.</summary>
/// <param name="sides">Side of each group in order.</param>
/// <param name="amount">Number of its main enemies in each group.</param>
public delegate EnemyGroup[] Danger(string sides, int amount);

/// <summary>Groups that can break turrets. Each calls for another answer of the player, so a wave should not have the same as the one before.</summary>
public static class Dangers
{
    /// <summary>Distance from the left edge, behind the place where most enemies die.</summary>
    private const float Burrows = 65;

    /// <summary>Bombs run to the nearest turret. Shoot them before they arrive.</summary>
    public static EnemyGroup[] Blast(string sides, int bombs) => From(sides, (Bombs.BombBug, bombs));

    /// <summary>Large bugs shoot from afar. Send squads, and aim at them.</summary>
    public static EnemyGroup[] Siege(string sides, int bugs) => From(sides, (Spitters.SiegeBug, bugs));

    /// <summary>Large raptors are soon at a turret. Freeze or stun them.</summary>
    public static EnemyGroup[] Hunt(string sides, int raptors) => From(sides, (Zombies.AlphaRaptor, raptors));

    /// <summary>Giants with shields cover the stabbers behind them. Poison, rockets and lava reach them all.</summary>
    public static EnemyGroup[] Wall(string sides, int giants) => From(sides, (Giants.ShieldGiant, giants), (Zombies.Stabber, 2 * giants));

    /// <summary>Worms come out of the ground close to the base. Keep a skill for them.</summary>
    public static EnemyGroup[] Ambush(string sides, int worms) =>
        [.. sides.Select(_ => Group(1, int.MaxValue, "M", null, [(Worms.Burrower, worms)], -Burrows))];
}
