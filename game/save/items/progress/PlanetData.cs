/// <summary>Planet that the player can conquer.</summary>
public sealed class PlanetData
{
    /// <summary>Key in the save.</summary>
    public required string Guid { get; init; }

    /// <summary>Name of the scene with its map.</summary>
    public string SceneName { get; init; } = "";

    /// <summary>Setting it also updates the planet and the locks of each zone.</summary>
    public IReadOnlyList<MapZoneData> Zones
    {
        get;
        init
        {
            field = value;
            foreach (MapZoneData zone in value)
            {
                zone.Planet = this;
                zone.LockedZones = [.. value.Where(other => other.LockedBy.Contains(zone))];
            }
        }
    } = [];

    /// <summary>Completed zones and all zones, such as "2/8".</summary>
    public string Progress => $"{Zones.Count(zone => zone.IsCompleted)}/{Zones.Count}";
}
