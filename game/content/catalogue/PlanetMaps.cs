/// <summary>The planets, and which of their zones opens which.</summary>
public static class PlanetMaps
{
    public static PlanetData[] Rows() =>
    [   // guid, wave, the zones that lock it; enemies, enemy base and boss are set with the conquer map
        Planet(1, "ConquerMapScene-Map-Moon", Zone(101, 10), Zone(102, 12, 101), Zone(103, 14, 101), Boss(104, 16, 102, 103), Zone(105, 18, 104), Zone(106, 20, 104),
            Zone(107, 23, 105), Boss(108, 25, 106, 107)),
    ];

    private static PlanetData Planet(int guid, string scene, params ZoneRow[] rows)
    {
        var zones = new OrderedDictionary<int, MapZoneData>();
        foreach (ZoneRow row in rows)
        {
            zones.Add(row.Guid, new MapZoneData
            {
                Guid = $"{row.Guid}",
                Type = row.Type,
                RequiredWave = row.Wave,
                LockedBy = [.. row.LockedBy.Select(locking => zones[locking])],
            });
        }
        return new PlanetData { Guid = $"{guid}", SceneName = scene, Zones = [.. zones.Values] };
    }

    private static ZoneRow Zone(int guid, int wave, params int[] lockedBy) => new(guid, MapZoneData.Types.Base, wave, lockedBy);

    private static ZoneRow Boss(int guid, int wave, params int[] lockedBy) => new(guid, MapZoneData.Types.Boss, wave, lockedBy);

    private sealed record ZoneRow(int Guid, MapZoneData.Types Type, int Wave, int[] LockedBy);
}
