using static WaveKit;

/// <summary>Authored waves: 1 to 4, and every fifth one up to 50. They start small, change sides, pause, and end with a large group.</summary>
public static class AuthoredWaves
{
    /// <summary>Boss groups for waves beyond the last authored one.</summary>
    public static EnemyGroup[] BossGroups { get; } =
    [
        SpitterBoss((Zombies.Walker, 30)),
        WormBoss((Zombies.Claw, 30)),
        SquidBoss((Spitters.Squidling, 20)),
        BruteBoss((Zombies.Long, 30)),
    ];

    public static Level[] All { get; } =
    [
        Wave(1, boss: null,
            From("M", (Zombies.Walker, 6)),
            From("MMB", (Zombies.Walker, 7)),
            From("BMBM", (Zombies.Walker, 9)),
            From("-"),
            From("MBMBMB", (Zombies.Walker, 10))),
        Wave(2, boss: null,
            From("BB", (Zombies.Walker, 6)),
            From("M", (Zombies.Runner, 6)),
            From("BMBM", (Zombies.Walker, 9)),
            From("M-", (Zombies.Runner, 8)),
            From("BMBMBM", (Zombies.Walker, 8), (Zombies.Runner, 4))),
        Wave(3, boss: null,
            From("MM", (Zombies.Walker, 8)),
            From("TBTB", (Zombies.Walker, 10)),
            From("M-", (Zombies.Runner, 10)),
            From("BTBM", (Zombies.Walker, 11)),
            From("MBM", (Zombies.Runner, 8), (Zombies.Walker, 5))),
        Wave(4, boss: null,
            From("M", (Zombies.Claw, 4)),
            From("BTB", (Zombies.Walker, 10)),
            From("MB", (Zombies.Claw, 5)),
            From("TM-", (Zombies.Runner, 10)),
            From("MBTMBT", (Zombies.Walker, 12), (Zombies.Claw, 3))),
        Wave(5, SpitterBoss((Zombies.Walker, 20)),
            From("MM", (Zombies.Runner, 8)),
            From("BTBT", (Zombies.Walker, 12)),
            From("MBMB", (Zombies.Claw, 7)),
            From("M-", (Zombies.Runner, 10)),
            From("TBMTBM", (Zombies.Walker, 12), (Zombies.Claw, 2))),
        Wave(10, SpitterBoss((Zombies.Walker, 24)),
            From("BB", (Zombies.Claw, 7)),
            From("MBTM", (Zombies.Walker, 14)),
            From("BMB", (Zombies.Long, 9)),
            From("MMMM", (Zombies.Raptor, 8)),
            From("B--", (Spitters.Spitter, 6)),
            From("TBTBTB", (Zombies.Walker, 12), (Zombies.Runner, 5)),
            From("MBMBMB", (Zombies.Claw, 8), (Zombies.Long, 5))),
        Wave(15, WormBoss((Zombies.Claw, 32)),
            From("MM", (Zombies.Walker, 12)),
            From("TBTB", (Zombies.Claw, 11)),
            From("MBMB", (Zombies.Raptor, 10)),
            From("M-", (Bombs.BombBug, 6)),
            From("BTMBTM", (Zombies.Walker, 18)),
            From("MBMB", (Zombies.Stabber, 8)),
            From("B-", (Spitters.Spitter, 6)),
            From("MBMBMB", (Zombies.Long, 10), (Zombies.Runner, 6))),
        Wave(20, SquidBoss((Spitters.Squidling, 6), (Zombies.Walker, 28)),
            From("MM", (Spitters.Squidling, 5)),
            From("BMBM", (Zombies.Walker, 18)),
            From("TBTB", (Zombies.Claw, 13)),
            From("M-", (Crabs.Red, 2)),
            From("BMBMBM", (Zombies.Raptor, 12), (Zombies.Runner, 6)),
            From("MBM", (Worms.Biting, 4), (Zombies.Walker, 10)),
            From("B-", (Bombs.BombBug, 8)),
            From("TMBTMB", (Zombies.Long, 9), (Zombies.Walker, 8)),
            From("MBMB", (Spitters.Squidling, 5), (Zombies.Runner, 10))),
        Wave(25, WormBoss((Worms.Biting, 4), (Zombies.Claw, 30)),
            From("BM", (Worms.Spraying, 4), (Zombies.Walker, 8)),
            From("TMBTMB", (Zombies.Walker, 18)),
            From("MBMB", (Worms.Biting, 4), (Zombies.Claw, 9)),
            From("M-", (Giants.ShieldGiant, 1), (Zombies.Stabber, 6)),
            From("TBTBTB", (Zombies.Long, 13), (Zombies.Runner, 6)),
            From("MBMB", (Zombies.Raptor, 16)),
            From("B-", (Bombs.Fat, 5)),
            From("MBMBMBMB", (Zombies.Claw, 16), (Zombies.Runner, 12))),
        Wave(30, BruteBoss((Giants.Brute, 1), (Zombies.Long, 30)),
            From("MM", (Zombies.Long, 10)),
            From("BTBTBT", (Zombies.Walker, 20)),
            From("MBMB", (Zombies.Stabber, 9), (Zombies.Runner, 6)),
            From("M--", (Giants.Brute, 2)),
            From("TBMTBM", (Zombies.Claw, 16)),
            From("BMBM", (Crabs.Green, 1), (Zombies.Walker, 14)),
            From("MBMB", (Zombies.Raptor, 18)),
            From("B--", (Crabs.Red, 3)),
            From("TMBTMBTMB", (Zombies.Long, 10), (Zombies.Walker, 12))),
        Wave(35, SpitterBoss((Spitters.Spitter, 10), (Zombies.Walker, 40)),
            From("BB", (Spitters.BugTurret, 5)),
            From("MTBMTB", (Zombies.Walker, 28)),
            From("BMBM", (Spitters.Spitter, 6), (Zombies.Claw, 10)),
            From("M--", (Giants.ShieldGiant, 2)),
            From("TBTBTB", (Zombies.Runner, 28)),
            From("MBMBMB", (Zombies.Long, 10), (Zombies.Claw, 10)),
            From("MB--", (Worms.Spraying, 8)),
            From("BMBMB", (Zombies.Stabber, 8), (Zombies.Walker, 12)),
            From("TMBTMBTMB", (Zombies.Claw, 16), (Zombies.Runner, 14))),
        Wave(40, WormBoss((Worms.Biting, 8), (Zombies.Claw, 40)),
            From("MM", (Zombies.Raptor, 16)),
            From("BTBTBT", (Zombies.Claw, 22)),
            From("MBMB", (Worms.Biting, 4), (Zombies.Runner, 16)),
            From("B--", (Bombs.Fat, 5)),
            From("TMBTMBTMB", (Zombies.Walker, 28)),
            From("MBMB", (Giants.Brute, 1), (Zombies.Stabber, 9)),
            From("MB--", (Crabs.Red, 3)),
            From("BMBMBM", (Zombies.Long, 14), (Zombies.Runner, 8)),
            From("TMBTMBTMB", (Zombies.Claw, 14), (Zombies.Walker, 12))),
        Wave(45, SquidBoss((Spitters.Squidling, 12), (Zombies.Runner, 40)),
            From("BB", (Spitters.Squidling, 8)),
            From("MTBMTB", (Zombies.Runner, 26)),
            From("TBTB", (Zombies.Long, 16)),
            From("MBMB", (Spitters.Squidling, 5), (Zombies.Walker, 16)),
            From("M--", (Giants.ShieldGiant, 2), (Zombies.Claw, 8)),
            From("BMBMBM", (Zombies.Raptor, 20)),
            From("TBTB", (Spitters.BugTurret, 5), (Zombies.Walker, 14)),
            From("MB--", (Crabs.Green, 3)),
            From("MBMBMB", (Zombies.Stabber, 10), (Zombies.Runner, 12)),
            From("TMB", (Worms.Biting, 4), (Zombies.Walker, 18)),
            From("MBT", (Zombies.Raptor, 14), (Bombs.BombBug, 8)),
            From("BTM", (Crabs.Red, 1), (Zombies.Claw, 14), (Zombies.Long, 8))),
        Wave(50, BruteBoss((Giants.Brute, 2), (Zombies.Long, 40)),
            From("MM", (Giants.Brute, 1), (Zombies.Claw, 10)),
            From("TBTBTB", (Zombies.Walker, 28)),
            From("MBMB", (Zombies.Stabber, 12), (Zombies.Runner, 10)),
            From("B--", (Crabs.Red, 4)),
            From("MTBMTB", (Zombies.Claw, 22)),
            From("MBMB", (Giants.ShieldGiant, 1), (Zombies.Raptor, 14)),
            From("BMBM", (Bombs.Fat, 3), (Zombies.Walker, 16)),
            From("MB--", (Crabs.Green, 3)),
            From("TMBTMB", (Zombies.Long, 16), (Zombies.Runner, 10)),
            From("TMBTMBTMB", (Zombies.Walker, 22), (Zombies.Claw, 12))),
    ];

    private static Level Wave(int number, EnemyGroup? boss, params EnemyGroup[][] phases) => new()
    {
        wave = number,
        groups = [.. phases.SelectMany(groups => groups)],
        bossGroup = boss,
    };

    private static EnemyGroup SpitterBoss(params (EnemyData, int)[] escort) => Led(Bosses.Spitter, CreatureSounds.SpitterRoar, escort);

    private static EnemyGroup WormBoss(params (EnemyData, int)[] escort) => Led(Bosses.Worm, CreatureSounds.WormRoar, escort);

    private static EnemyGroup SquidBoss(params (EnemyData, int)[] escort) => Led(Bosses.Squid, CreatureSounds.SquidRoar, escort);

    private static EnemyGroup BruteBoss(params (EnemyData, int)[] escort) => Led(Bosses.Brute, CreatureSounds.BruteRoar, escort);

    /// <summary>Creates a group of a boss and its escort.</summary>
    private static EnemyGroup Led(EnemyData boss, AudioEvent roar, (EnemyData, int)[] escort) => Group(1, int.MaxValue, "M", roar, [(boss, 1), .. escort]);

    /// <summary>Repeats a group at different sides of the field.</summary>
    /// <param name="sides">Side of each group in order. A dash is a pause.</param>
    private static EnemyGroup[] From(string sides, params (EnemyData Enemy, int Amount)[] enemies) =>
        [.. sides.Select(side => side == '-' ? Group("M") : Group(side.ToString(), enemies))];
}
