/// <summary>Makes groups out of enemies.</summary>
public static class WaveKit
{
    /// <param name="sides">The letters of those from which it may come: top, middle, bottom of the field.</param>
    /// <param name="enemies">The first stand in front.</param>
    public static EnemyGroup Group(string sides, params (EnemyData Enemy, int Amount)[] enemies) => Group(1, int.MaxValue, sides, enemies);

    /// <param name="fromLevel">The first on which it may come.</param>
    /// <param name="toLevel">The last.</param>
    /// <param name="sides">The letters of those from which it may come: top, middle, bottom of the field.</param>
    /// <param name="enemies">The first stand in front.</param>
    public static EnemyGroup Group(int fromLevel, int toLevel, string sides, params (EnemyData Enemy, int Amount)[] enemies) => new()
    {
        spawnConstraints = [new LevelRange(fromLevel, toLevel)],
        canSpawnTop = sides.Contains('T'),
        canSpawnMid = sides.Contains('M'),
        canSpawnBot = sides.Contains('B'),
        randomSpeed = true,
        // From the top the road runs along the edge: whoever walks to the side would appear out of nothing.
        spawnOffset = sides.Contains('T') ? Formation.HalfWidth(enemies.Sum(entry => entry.Amount)) : 0,
        GroupPrefabReference = Formation.Of(string.Join(" + ", enemies.Select(entry => $"{entry.Amount} {Path.GetFileName(entry.Enemy.PrefabReference.Prefab.Id)}")), enemies),
        groupEnemies = [.. enemies.Select(entry => new EnemiesInGroup(entry.Enemy, entry.Amount))],
    };
}
