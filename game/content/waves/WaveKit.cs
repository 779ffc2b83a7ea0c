/// <summary>Makes groups out of enemies.</summary>
public static class WaveKit
{
    /// <param name="sides">The letters of those from which it may come: top, middle, bottom of the field.</param>
    public static EnemyGroup Group(string sides, params (EnemyData Enemy, int Amount)[] enemies) => Group(1, int.MaxValue, sides, null, enemies);

    /// <param name="fromLevel">The first on which it may come.</param>
    /// <param name="toLevel">The last.</param>
    /// <param name="sides">The letters of those from which it may come: top, middle, bottom of the field.</param>
    public static EnemyGroup Group(int fromLevel, int toLevel, string sides, params (EnemyData Enemy, int Amount)[] enemies) => Group(fromLevel, toLevel, sides, null, enemies);

    /// <param name="fromLevel">The first on which it may come.</param>
    /// <param name="toLevel">The last.</param>
    /// <param name="sides">The letters of those from which it may come.</param>
    /// <param name="sound">Announces it.</param>
    /// <param name="enemies">Kinds and amounts.</param>
    public static EnemyGroup Group(int fromLevel, int toLevel, string sides, AudioEvent? sound, (EnemyData Enemy, int Amount)[] enemies) => new()
    {
        spawnConstraints = [new LevelRange(fromLevel, toLevel)],
        canSpawnTop = sides.Contains('T'),
        canSpawnMid = sides.Contains('M'),
        canSpawnBot = sides.Contains('B'),
        randomSpeed = true,
        // From the top the road runs along the edge: whoever walks to the side would appear out of nothing.
        spawnOffset = sides.Contains('T') ? Formation.HalfWidth : 0,
        GroupPrefabReference = Formation.Of(string.Join(" + ", enemies.Select(entry => $"{entry.Amount} {Path.GetFileName(entry.Enemy.PrefabReference.Prefab.Id)}")), enemies),
        SpawnSfx = sound,
        groupEnemies = [.. enemies.Select(entry => new EnemiesInGroup(entry.Enemy, entry.Amount))],
    };
}
