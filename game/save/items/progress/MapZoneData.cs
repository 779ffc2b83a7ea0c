/// <summary>A zone of a planet: an enemy base or a boss to defeat.</summary>
public sealed class MapZoneData
{
    public enum Types
    {
        Base = 0,
        Boss = 1,
    }

    [Flags]
    public enum SpawnLocations
    {
        Top = 2,
        Mid = 4,
        Bot = 8,
    }

    /// <summary>Stands in saves.</summary>
    public required string Guid { get; init; }

    public Types Type { get; init; }

    /// <summary>The wave at which a battle here is played.</summary>
    public int RequiredWave { get; init; }

    /// <summary>All of these must be completed before this one opens.</summary>
    public IReadOnlyList<MapZoneData> LockedBy { get; init; } = [];

    /// <summary>Of a zone with a nest.</summary>
    public EnemyBaseData? Base { get; init; }

    public float BaseHp { get; init; }

    /// <summary>Seconds between two enemies that the nest sends.</summary>
    public RangedFloat SpawnRate { get; init; }

    /// <summary>Those that the nest sends.</summary>
    public IReadOnlyList<EnemyData> Enemies { get; init; } = [];

    /// <summary>Of a zone with a boss.</summary>
    public EnemyData? Boss { get; init; }

    public SpawnLocations BossSpawnLocations { get; init; }

    /// <summary>The planet that it is on.</summary>
    public PlanetData? Planet { get; internal set; }
}
