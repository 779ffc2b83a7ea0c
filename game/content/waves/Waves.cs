using static Dangers;
using static WaveKit;
using static WaveSource;

/// <summary>Says for each wave where its enemies come from, and has the groups of all waves that are not authored.</summary>
public static class Waves
{
    public const int TimesEach = 4;

    private const int NoEnd = int.MaxValue, LastWithDangers = 250, Endless = 50;

    public static WaveData Data => field ??= new WaveData
    {
        delayBeforeFirstGroup = 2,
        delayBetweenGroups = 2.5f,
        StartSfx = SignalSounds.WaveStarted,
        maxDuplicatedGroups = TimesEach,
        enemyCap = 140,
        groupRanges = [new GroupRange(LastWithDangers + 1, NoEnd, TimesEach * s_groups.Count(group => group.CanSpawnOnLevel(LastWithDangers + 1)))],
        normalGroups = s_groups,
        bossGroups = AuthoredWaves.BossGroups,
        customWaves = WaveTable.Combine(s_sources, AuthoredWaves.All, s_groups),
    };

    private static readonly WaveSource[] s_sources =
    [   // Mixed: all groups below that allow the wave. Authored: AuthoredWaves.cs.
        // Dangerous: number of groups below, and two dangers, one after the other
        // Siege bugs come last: they destroy turrets slowly, one after the other, so that a battle is close but seldom lost
        Authored(1, 15),
        Dangerous(16, 18, (Blast, 56), (Hunt, 10)),
        Dangerous(17, 32, (Blast, 58), (Blast, 58)),
        Dangerous(18, 24, (Hunt, 8), (Blast, 80)),
        Dangerous(19, 32, (Blast, 64), (Blast, 64)),
        Authored(20),
        Dangerous(21, 26, (Blast, 88), (Siege, 12)),
        Authored(22),
        Dangerous(23, 36, (Wall, 8), (Blast, 68)),
        Dangerous(24, 39, (Hunt, 3), (Siege, 10)),
        Authored(25),
        Dangerous(26, 36, (Blast, 64), (Siege, 9)),
        Dangerous(27, 40, (Hunt, 2), (Wall, 6)),
        Authored(28),
        Dangerous(29, 40, (Hunt, 4), (Blast, 54)),
        Authored(30),
        Dangerous(31, 39, (Ambush, 4), (Blast, 110)),
        Dangerous(32, 39, (Hunt, 3), (Siege, 9)),
        Authored(33),
        Dangerous(34, 39, (Hunt, 3), (Siege, 8)),
        Authored(35, 36),
        Dangerous(37, 41, (Blast, 84), (Wall, 6)),
        Dangerous(38, 38, (Hunt, 4), (Siege, 8)),
        Authored(39, 40),
        Dangerous(41, 40, (Wall, 7), (Blast, 158)),
        Dangerous(42, 40, (Hunt, 5), (Siege, 8)),
        Dangerous(43, 39, (Blast, 155), (Wall, 8)),
        Dangerous(44, 43, (Ambush, 7), (Siege, 9)),
        Authored(45),
        Dangerous(46, 39, (Hunt, 8), (Siege, 13)),
        Dangerous(47, 44, (Blast, 180), (Ambush, 13)),
        Dangerous(48, 40, (Ambush, 15), (Siege, 12)),
        Dangerous(49, 46, (Blast, 200), (Wall, 14)),
        Authored(50),
        .. Enumerable.Range(1, LastWithDangers - Endless).Select(Later),
        Mixed(LastWithDangers + 1, NoEnd),
    ];

    /// <summary>Returns a wave after the authored ones.</summary>
    /// <param name="i">1 for the first of them.</param>
    private static WaveSource Later(int i)
    {
        // From wave 68 to 92 the dangers get larger, because the player gets stronger faster than each enemy
        int wave = Endless + i, groups = 51 + (Math.Min(i, 10) / 2), more = Math.Clamp((i / 3) - 5, 0, 9);
        return (i % 4) switch
        {
            0 => Dangerous(wave, groups, (Ambush, 7 + more), (Siege, 12 + more)),
            1 => Dangerous(wave, groups, (Wall, 11 + (more * 2 / 3)), (Hunt, 7 + more)),
            2 => Dangerous(wave, groups, (Blast, 150 + (5 * more)), (Siege, 13 + more)),
            _ => Dangerous(wave, groups, (Hunt, 7 + more), (Siege, 12 + more)),
        };
    }

    private static readonly EnemyGroup[] s_groups =
    [   // levels, from the top, the middle and the bottom of the field. A new kind first comes alone
        Group(16, 16, "TMB", (Zombies.Walker, 10), (Zombies.Runner, 6)),
        Group(16, 29, "MB", (Bombs.Fat, 1), (Zombies.Walker, 16)),
        Group(16, 24, "MB", (Zombies.Runner, 20)),
        Group(16, 36, "MB", (Zombies.Stabber, 6), (Zombies.Runner, 5)),
        Group(16, 24, "TMB", (Zombies.Claw, 11), (Zombies.Walker, 8)),
        Group(25, 28, "TMB", (Zombies.Claw, 10), (Zombies.Walker, 11)),
        Group(17, 32, "TMB", (Zombies.Long, 10)),
        Group(16, 16, "MB", (Worms.Biting, 6)),
        Group(17, 27, "MB", (Worms.Biting, 3), (Zombies.Claw, 9)),
        Group(28, 37, "MB", (Worms.Biting, 4), (Zombies.Claw, 9)),
        Group(16, 19, "MB", (Spitters.Spitter, 5), (Zombies.Walker, 7)),
        Group(20, 24, "MB", (Spitters.Spitter, 4), (Zombies.Walker, 7)),
        Group(25, 38, "MB", (Spitters.Spitter, 7), (Zombies.Walker, 9)),
        Group(17, 25, "MB", (Zombies.Raptor, 12)),
        Group(26, 35, "MB", (Zombies.Raptor, 16)),
        Group(18, 18, "M", (Spitters.Squidling, 3)),
        Group(19, 30, "MB", (Spitters.Squidling, 4), (Zombies.Walker, 8)),
        Group(31, 40, "MB", (Spitters.Squidling, 7), (Zombies.Walker, 8)),
        Group(19, 19, "M", (Crabs.Red, 1)),
        Group(21, 43, "MB", (Crabs.Red, 1), (Zombies.Claw, 12)),
        Group(23, NoEnd, "MB", (Worms.Spraying, 4), (Zombies.Runner, 9)),
        Group(23, 23, "M", (Giants.ShieldGiant, 1)),
        Group(24, 24, "M", (Giants.ShieldGiant, 1), (Zombies.Stabber, 5)),
        Group(25, NoEnd, "M", (Giants.ShieldGiant, 1), (Zombies.Stabber, 8)),
        Group(25, 35, "TMB", (Zombies.Walker, 18), (Zombies.Runner, 10)),
        Group(32, 32, "M", (Crabs.Green, 2)),
        Group(33, NoEnd, "MB", (Crabs.Green, 1), (Zombies.Walker, 19)),
        Group(37, 37, "M", (Giants.Brute, 1)),
        Group(38, NoEnd, "M", (Giants.Brute, 1), (Zombies.Long, 9)),
        Group(29, NoEnd, "TMB", (Bombs.Fat, 2), (Zombies.Claw, 10)),
        Group(42, 42, "MB", (Spitters.BugTurret, 5)),
        Group(43, NoEnd, "MB", (Spitters.BugTurret, 3), (Zombies.Runner, 14)),
        Group(33, NoEnd, "TMB", (Zombies.Long, 14), (Zombies.Walker, 8)),
        Group(36, NoEnd, "TMB", (Zombies.Walker, 32)),
        Group(36, NoEnd, "MB", (Zombies.Raptor, 12), (Zombies.Runner, 12)),
        Group(37, NoEnd, "MB", (Zombies.Stabber, 8), (Zombies.Walker, 12)),
        Group(38, NoEnd, "MB", (Worms.Biting, 4), (Zombies.Claw, 9)),
        Group(39, NoEnd, "MB", (Spitters.Spitter, 4), (Zombies.Runner, 12)),
        Group(41, NoEnd, "MB", (Spitters.Squidling, 5), (Zombies.Walker, 16)),
        Group(44, NoEnd, "MB", (Crabs.Red, 1), (Zombies.Claw, 16)),
        Group(46, NoEnd, "TMB", (Zombies.Runner, 36)),
    ];
}
