/// <summary>A zone of a planet: an enemy base or a boss to defeat.</summary>
public sealed class MapZoneData
{
    public enum Types
    {
        Base = 0,
        Boss = 1,
    }

    /// <summary>Stands in saves.</summary>
    public required string Guid { get; init; }

    public Types Type { get; init; }

    /// <summary>The wave at which a battle here is played.</summary>
    public int RequiredWave { get; init; }

    /// <summary>All of these must be completed before this one opens.</summary>
    public IReadOnlyList<MapZoneData> LockedBy { get; init; } = [];
}
