/// <summary>Who comes on which level, in which company, and from where.</summary>
public static class Waves
{
    private const int NoEnd = int.MaxValue;

    public static WaveData Data => field ??= new WaveData
    {
        delayBeforeFirstGroup = 2,
        delayBetweenGroups = 2.5f,
        maxDuplicatedGroups = 6,
        enemyCap = 120,
        groupRanges = [new(1, 4, 16), new(5, 9, 24), new(10, 14, 30), new(15, 19, 36), new(20, 24, 42), new(25, 30, 48), new(31, NoEnd, 60)],
        normalGroups =
        [   // levels, from the top, the middle and the bottom of the field
            Group("8 walkers", 1, 9, "MB", (Zombies.Walker, 8)),
            Group("6 runners", 2, 12, "M", (Zombies.Runner, 6)),
            Group("12 walkers", 4, 16, "TMB", (Zombies.Walker, 12)),
            Group("6 claws", 5, 18, "MB", (Zombies.Claw, 6)),
            Group("6 longs", 7, 20, "MB", (Zombies.Long, 6)),
            Group("3 spitters, 6 walkers", 8, 20, "MB", (Spitters.Spitter, 3), (Zombies.Walker, 6)),
            Group("12 runners", 8, 22, "MB", (Zombies.Runner, 12)),
            Group("8 raptors", 9, 24, "M", (Zombies.Raptor, 8)),
            Group("1 fat, 8 walkers", 11, 24, "MB", (Bombs.Fat, 1), (Zombies.Walker, 8)),
            Group("10 claws, 6 walkers", 12, NoEnd, "TMB", (Zombies.Claw, 10), (Zombies.Walker, 6)),
            Group("8 stabbers", 13, NoEnd, "MB", (Zombies.Stabber, 8)),
            Group("10 longs", 14, NoEnd, "TMB", (Zombies.Long, 10)),
            Group("6 bomb bugs", 14, NoEnd, "MB", (Bombs.BombBug, 6)),
            Group("6 spitters", 16, NoEnd, "MB", (Spitters.Spitter, 6)),
            Group("3 biting worms, 6 claws", 16, NoEnd, "MB", (Worms.Biting, 3), (Zombies.Claw, 6)),
            Group("14 raptors", 18, NoEnd, "MB", (Zombies.Raptor, 14)),
            Group("6 squidlings", 18, NoEnd, "MB", (Spitters.Squidling, 6)),
            Group("1 red crab, 8 claws", 19, NoEnd, "MB", (Crabs.Red, 1), (Zombies.Claw, 8)),
            Group("3 fats", 21, NoEnd, "TMB", (Bombs.Fat, 3)),
            Group("5 spraying worms, 4 longs", 22, NoEnd, "MB", (Worms.Spraying, 5), (Zombies.Long, 4)),
            Group("1 shield giant, 6 stabbers", 23, NoEnd, "M", (Giants.ShieldGiant, 1), (Zombies.Stabber, 6)),
            Group("2 green crabs", 25, NoEnd, "MB", (Crabs.Green, 2)),
            Group("1 brute, 6 longs", 27, NoEnd, "M", (Giants.Brute, 1), (Zombies.Long, 6)),
            Group("3 red crabs", 28, NoEnd, "MB", (Crabs.Red, 3)),
            Group("10 walkers, 5 runners", 25, NoEnd, "MB", (Zombies.Walker, 10), (Zombies.Runner, 5)),
            Group("6 bug turrets", 31, NoEnd, "MB", (Spitters.BugTurret, 6)),
        ],
        bossGroups =
        [
            Group("Spitter and 16 walkers", 5, 14, "M", (Bosses.Spitter, 1), (Zombies.Walker, 16)),
            Group("Worm and 16 claws", 15, 24, "M", (Bosses.Worm, 1), (Zombies.Claw, 16)),
            Group("Squid and 9 squidlings", 20, NoEnd, "M", (Bosses.Squid, 1), (Spitters.Squidling, 9)),
            Group("Brute and 16 longs", 30, NoEnd, "M", (Bosses.Brute, 1), (Zombies.Long, 16)),
        ],
    };

    private static EnemyGroup Group(string name, int from, int to, string boxes, params (EnemyData Enemy, int Amount)[] enemies) => new()
    {
        spawnConstraints = [new LevelRange(from, to)],
        canSpawnTop = boxes.Contains('T'),
        canSpawnMid = boxes.Contains('M'),
        canSpawnBot = boxes.Contains('B'),
        randomSpeed = true,
        // From the top the road runs along the edge: whoever walks to the side would appear out of nothing.
        spawnOffset = boxes.Contains('T') ? Formation.HalfWidth(enemies.Sum(entry => entry.Amount)) : 0,
        GroupPrefabReference = Formation.Of(name, enemies),
        groupEnemies = [.. enemies.Select(entry => new EnemiesInGroup(entry.Enemy, entry.Amount))],
    };
}
