/// <summary>Creates enemy groups.</summary>
public static class WaveKit
{
    /// <summary>Sounds that announce large enemies, which can break turrets.</summary>
    private static readonly Dictionary<Template, AudioEvent> s_calls = new()
    {
        [Spitters.SiegeBug] = CreatureSounds.SiegeBugCall,
        [Zombies.AlphaRaptor] = CreatureSounds.AlphaRaptorCall,
        [Worms.Burrower] = CreatureSounds.BurrowerCall,
        [Giants.Warden] = CreatureSounds.WardenCall,
    };

    /// <param name="sides">Where the group may appear: T, M and B for the top, middle and bottom of the field.</param>
    public static EnemyGroup Group(string sides, params (EnemyData Enemy, int Amount)[] enemies) => Group(1, int.MaxValue, sides, null, enemies);

    /// <param name="fromLevel">First level on which the group may appear.</param>
    /// <param name="toLevel">Last level on which the group may appear.</param>
    /// <param name="sides">Where the group may appear: T, M and B for the top, middle and bottom of the field.</param>
    public static EnemyGroup Group(int fromLevel, int toLevel, string sides, params (EnemyData Enemy, int Amount)[] enemies) => Group(fromLevel, toLevel, sides, null, enemies);

    /// <param name="fromLevel">First level on which the group may appear.</param>
    /// <param name="toLevel">Last level on which the group may appear.</param>
    /// <param name="sides">Where the group may appear: T, M and B for the top, middle and bottom of the field.</param>
    /// <param name="sound">Plays when the group appears. Null: the call of its first kind, if that has one.</param>
    /// <param name="enemies">Kinds and amounts.</param>
    /// <param name="distanceFromRight">Distance from the right edge of the field, for a group that appears on the field. Null: it comes from outside.</param>
    public static EnemyGroup Group(int fromLevel, int toLevel, string sides, AudioEvent? sound, (EnemyData Enemy, int Amount)[] enemies, float? distanceFromRight = null) => new()
    {
        spawnConstraints = [new LevelRange(fromLevel, toLevel)],
        canSpawnTop = sides.Contains('T'),
        canSpawnMid = sides.Contains('M'),
        canSpawnBot = sides.Contains('B'),
        randomSpeed = true,
        // At the top, the path runs along the edge of the screen, so members at the side of a group would appear on screen.
        spawnOffset = sides.Contains('T') ? Formation.HalfWidth : 3,
        DistanceFromRight = distanceFromRight,
        GroupPrefabReference = Formation.Of(string.Join(" + ", enemies.Select(entry => $"{entry.Amount} {Path.GetFileName(entry.Enemy.PrefabReference.Prefab.Id)}")), enemies),
        SpawnSfx = sound ?? (enemies.Length > 0 ? s_calls.GetValueOrDefault(enemies[0].Enemy.PrefabReference.Prefab) : null),
        groupEnemies = [.. enemies.Select(entry => new EnemiesInGroup(entry.Enemy, entry.Amount))],
    };

    /// <summary>Repeats a group at different sides of the field.</summary>
    /// <param name="sides">Side of each group in order. A dash is a pause.</param>
    public static EnemyGroup[] From(string sides, params (EnemyData Enemy, int Amount)[] enemies) =>
        [.. sides.Select(side => side == '-' ? Group("M") : Group(side.ToString(), enemies))];
}
