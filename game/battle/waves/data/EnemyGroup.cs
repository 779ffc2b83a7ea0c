/// <summary>Group of enemies that spawn together, with the levels and spawn boxes where it is allowed.</summary>
public sealed class EnemyGroup
{
    /// <summary>Levels on which the group may appear. Empty: every level.</summary>
    public IReadOnlyList<LevelRange> spawnConstraints { get; init; } = [];

    public bool canSpawnTop { get; init; }
    public bool canSpawnMid { get; init; }
    public bool canSpawnBot { get; init; }

    /// <summary>True: each enemy gets its own speed. False: all have the average speed of their kind, so the group stays together.</summary>
    public bool randomSpeed { get; init; }

    /// <summary>Distance beyond the spawn box, away from the field.</summary>
    public float spawnOffset { get; init; }

    /// <summary>Distance from the right edge of the field, where the base stands, for a group that appears on the field. Null: it comes from its spawn box.</summary>
    public float? DistanceFromRight { get; init; }

    public required ManagedAssetReference<EnemyGroupTag> GroupPrefabReference { get; init; }
    public required IReadOnlyList<EnemiesInGroup> groupEnemies { get; init; }
    public AudioEvent? SpawnSfx { get; init; }

    private AssetHandle<Template>? _operation;

    public bool CanSpawnOnLevel(double level) => spawnConstraints.Count == 0 || spawnConstraints.Any(range => range.Contains(level));

    public bool CanSpawnEverywhere() => canSpawnTop && canSpawnMid && canSpawnBot;

    public float GroupPower() => groupEnemies.Sum(entry => entry.Enemy.Cache.Power * entry.amount);

    public Task LoadPrefabs()
    {
        ReleasePrefabs();
        _operation = GroupPrefabReference.LoadAssetAsync();
        return _operation.Task;
    }

    public void ReleasePrefabs()
    {
        _operation?.Release();
        _operation = null;
        GroupPrefabReference.Prefab.ReleaseSample();          // contains all enemies of the group
    }
}
