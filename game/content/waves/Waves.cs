/// <summary>Who comes on which level, in which company, and from where.</summary>
public static class Waves
{
    private const int NoEnd = int.MaxValue;

    public static WaveData Data => field ??= new WaveData
    {
        delayBeforeFirstGroup = 4,
        delayBetweenGroups = 5,
        maxDuplicatedGroups = 3,
        enemyCap = 45,
        groupRanges = [new(1, 4, 8), new(5, 9, 12), new(10, 14, 15), new(15, 19, 18), new(20, 24, 21), new(25, 30, 24)],
        normalGroups =
        [   // levels, from the top, the middle and the bottom of the field
            Group("4 walkers", 1, 9, "MB", (Zombies.Walker, 4)),
            Group("3 runners", 3, 12, "M", (Zombies.Runner, 3)),
            Group("6 walkers", 4, 16, "TMB", (Zombies.Walker, 6)),
            Group("3 claws", 5, 18, "MB", (Zombies.Claw, 3)),
            Group("3 longs", 7, 20, "MB", (Zombies.Long, 3)),
            Group("2 spitters, 3 walkers", 8, 20, "MB", (Spitters.Spitter, 2), (Zombies.Walker, 3)),
            Group("6 runners", 8, 22, "MB", (Zombies.Runner, 6)),
            Group("4 raptors", 9, 24, "M", (Zombies.Raptor, 4)),
            Group("1 fat, 4 walkers", 11, 24, "MB", (Bombs.Fat, 1), (Zombies.Walker, 4)),
            Group("5 claws, 3 walkers", 12, 30, "TMB", (Zombies.Claw, 5), (Zombies.Walker, 3)),
            Group("4 stabbers", 13, NoEnd, "MB", (Zombies.Stabber, 4)),
            Group("5 longs", 14, NoEnd, "TMB", (Zombies.Long, 5)),
            Group("4 bomb bugs", 14, NoEnd, "MB", (Bombs.BombBug, 4)),
            Group("4 spitters", 16, NoEnd, "MB", (Spitters.Spitter, 4)),
            Group("2 biting worms, 3 claws", 16, NoEnd, "MB", (Worms.Biting, 2), (Zombies.Claw, 3)),
            Group("7 raptors", 18, NoEnd, "MB", (Zombies.Raptor, 7)),
            Group("4 squidlings", 18, NoEnd, "MB", (Spitters.Squidling, 4)),
            Group("1 red crab, 4 claws", 19, NoEnd, "MB", (Crabs.Red, 1), (Zombies.Claw, 4)),
            Group("3 fats", 21, NoEnd, "TMB", (Bombs.Fat, 3)),
            Group("3 spraying worms, 2 longs", 22, NoEnd, "MB", (Worms.Spraying, 3), (Zombies.Long, 2)),
            Group("1 shield giant, 3 stabbers", 23, NoEnd, "M", (Giants.ShieldGiant, 1), (Zombies.Stabber, 3)),
            Group("2 green crabs", 25, NoEnd, "MB", (Crabs.Green, 2)),
            Group("1 brute, 3 longs", 27, NoEnd, "M", (Giants.Brute, 1), (Zombies.Long, 3)),
            Group("3 red crabs", 28, NoEnd, "MB", (Crabs.Red, 3)),
            Group("4 bug turrets", 31, NoEnd, "MB", (Spitters.BugTurret, 4)),
        ],
        bossGroups =
        [
            Group("Spitter and 4 walkers", 5, 14, "M", (Bosses.Spitter, 1), (Zombies.Walker, 4)),
            Group("Worm and 4 claws", 15, 24, "M", (Bosses.Worm, 1), (Zombies.Claw, 4)),
            Group("Squid and 3 squidlings", 20, NoEnd, "M", (Bosses.Squid, 1), (Spitters.Squidling, 3)),
            Group("Brute and 4 longs", 30, NoEnd, "M", (Bosses.Brute, 1), (Zombies.Long, 4)),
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
