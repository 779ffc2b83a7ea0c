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

    /// <summary>Like <see cref="Siege"/>, but with a few that are much stronger, so that each can be seen and aimed at.</summary>
    public static EnemyGroup[] ElderSiege(string sides, int bugs) => From(sides, (Spitters.ElderSiegeBug, bugs));

    /// <summary>Like <see cref="Hunt"/>, but with a few that are much stronger.</summary>
    public static EnemyGroup[] ElderHunt(string sides, int raptors) => From(sides, (Zombies.ElderRaptor, raptors));

    /// <summary>Giants with shields cover the stabbers behind them. Poison, rockets and lava reach them all.</summary>
    public static EnemyGroup[] Wall(string sides, int giants) => From(sides, (Giants.ShieldGiant, giants), (Zombies.Stabber, 2 * giants));

    /// <summary>Worms come out of the ground close to the base. Keep a skill for them.</summary>
    public static EnemyGroup[] Ambush(string sides, int worms) => Burrowing(sides, (Worms.Burrower, worms));

    /// <summary>Like <see cref="Ambush"/>, but with a few that are much stronger.</summary>
    public static EnemyGroup[] ElderAmbush(string sides, int worms) => Burrowing(sides, (Worms.ElderBurrower, worms));

    private static EnemyGroup[] Burrowing(string sides, (EnemyData, int) worms) =>
        [.. sides.Select(_ => Group(1, int.MaxValue, "M", null, [worms], -Burrows))];
}
