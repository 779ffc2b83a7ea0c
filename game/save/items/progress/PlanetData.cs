/// <summary>A planet that can be conquered.</summary>
public sealed class PlanetData
{
    /// <summary>Stands in saves.</summary>
    public required string Guid { get; init; }

    /// <summary>The scene with its map.</summary>
    public string SceneName { get; init; } = "";

    public IReadOnlyList<MapZoneData> Zones { get; init; } = [];
}
