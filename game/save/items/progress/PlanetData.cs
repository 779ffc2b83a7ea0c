/// <summary>A planet that can be conquered.</summary>
public sealed class PlanetData
{
    /// <summary>Stands in saves.</summary>
    public required string Guid { get; init; }

    /// <summary>The scene with its map.</summary>
    public string SceneName { get; init; } = "";

    /// <summary>Each of them learns that it is here.</summary>
    public IReadOnlyList<MapZoneData> Zones
    {
        get;
        init
        {
            field = value;
            foreach (MapZoneData zone in value)
                zone.Planet = this;
        }
    } = [];
}
