using static WaveKit;

/// <summary>Enemy groups for each level, and the sides where they appear.</summary>
/// <remarks>Some waves are in <see cref="AuthoredWaves"/>. The others send each allowed group four times, in random order.</remarks>
public static class Waves
{
    public const int TimesEach = 4;

    private const int NoEnd = int.MaxValue, LastRange = 60;

    public static WaveData Data => field ??= new WaveData
    {
        delayBeforeFirstGroup = 2,
        delayBetweenGroups = 2.5f,
        maxDuplicatedGroups = TimesEach,
        enemyCap = 140,
        groupRanges = [.. Enumerable.Range(1, LastRange).Select(level => new GroupRange(level, level < LastRange ? level : NoEnd, TimesEach * s_groups.Count(group => group.CanSpawnOnLevel(level))))],
        normalGroups = s_groups,
        bossGroups = AuthoredWaves.BossGroups,
        customWaves = [.. AuthoredWaves.All, .. RushWaves.From(s_groups)],
    };

    private static readonly EnemyGroup[] s_groups =
    [   // levels, from the top, the middle and the bottom of the field. A new kind first comes alone
        Group(1, 9, "TMB", (Zombies.Walker, 14)),
        Group(6, 10, "M", (Zombies.Runner, 12)),
        Group(6, 12, "MB", (Zombies.Claw, 9)),
        Group(6, 6, "MB", (Zombies.Long, 5)),
        Group(6, 8, "TMB", (Zombies.Walker, 7), (Zombies.Runner, 4)),
        Group(6, 7, "MB", (Zombies.Claw, 3), (Zombies.Walker, 6)),
        Group(7, 13, "MB", (Zombies.Long, 5), (Zombies.Walker, 4)),
        Group(7, 7, "MB", (Spitters.Spitter, 6)),
        Group(8, 14, "MB", (Spitters.Spitter, 5), (Zombies.Walker, 8)),
        Group(8, 14, "M", (Zombies.Raptor, 10)),
        Group(9, 16, "TMB", (Zombies.Walker, 10), (Zombies.Runner, 6)),
        Group(11, 11, "M", (Bombs.Fat, 3)),
        Group(12, 29, "MB", (Bombs.Fat, 1), (Zombies.Walker, 16)),
        Group(11, 24, "MB", (Zombies.Runner, 20)),
        Group(13, 13, "MB", (Zombies.Stabber, 5)),
        Group(14, 36, "MB", (Zombies.Stabber, 7), (Zombies.Runner, 5)),
        Group(13, 24, "TMB", (Zombies.Claw, 11), (Zombies.Walker, 8)),
        Group(25, 28, "TMB", (Zombies.Claw, 10), (Zombies.Walker, 11)),
        Group(9, 9, "M", (Bombs.BombBug, 7)),
        Group(11, NoEnd, "MB", (Bombs.BombBug, 6)),
        Group(17, 32, "TMB", (Zombies.Long, 11)),
        Group(16, 16, "MB", (Worms.Biting, 6)),
        Group(17, 27, "MB", (Worms.Biting, 3), (Zombies.Claw, 9)),
        Group(28, 37, "MB", (Worms.Biting, 4), (Zombies.Claw, 9)),
        Group(16, 24, "MB", (Spitters.Spitter, 4), (Zombies.Walker, 7)),
        Group(25, 38, "MB", (Spitters.Spitter, 7), (Zombies.Walker, 9)),
        Group(17, 25, "MB", (Zombies.Raptor, 13)),
        Group(26, 35, "MB", (Zombies.Raptor, 16)),
        Group(18, 18, "M", (Spitters.Squidling, 5)),
        Group(19, 30, "MB", (Spitters.Squidling, 5), (Zombies.Walker, 8)),
        Group(31, 40, "MB", (Spitters.Squidling, 7), (Zombies.Walker, 8)),
        Group(19, 19, "M", (Crabs.Red, 1)),
        Group(21, 43, "MB", (Crabs.Red, 1), (Zombies.Claw, 12)),
        Group(23, NoEnd, "MB", (Worms.Spraying, 4), (Zombies.Runner, 9)),
        Group(23, 23, "M", (Giants.ShieldGiant, 1)),
        Group(24, 24, "M", (Giants.ShieldGiant, 1), (Zombies.Stabber, 5)),
        Group(25, NoEnd, "M", (Giants.ShieldGiant, 1), (Zombies.Stabber, 8)),
        Group(25, 35, "TMB", (Zombies.Walker, 18), (Zombies.Runner, 10)),
        Group(26, 26, "M", (Crabs.Green, 2)),
        Group(27, NoEnd, "MB", (Crabs.Green, 1), (Zombies.Walker, 19)),
        Group(27, 27, "M", (Giants.Brute, 1)),
        Group(28, NoEnd, "M", (Giants.Brute, 1), (Zombies.Long, 9)),
        Group(29, NoEnd, "TMB", (Bombs.Fat, 2), (Zombies.Claw, 10)),
        Group(31, 31, "MB", (Spitters.BugTurret, 5)),
        Group(32, NoEnd, "MB", (Spitters.BugTurret, 3), (Zombies.Runner, 14)),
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
