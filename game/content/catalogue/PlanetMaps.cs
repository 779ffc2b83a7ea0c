/// <summary>Planets and their zones.</summary>
public static class PlanetMaps
{
    private const int FastSpawnWave = 18;

    private static readonly EnemyBaseData s_hive = new(EnemyBases.Hive);

    private static EnemyData[] FirstEnemies => [Zombies.Walker, Zombies.Claw, Zombies.Raptor];

    public static PlanetData[] Rows() =>
    [   // guid, wave, what stands there, guids of the zones that lock it
        Planet(1, SceneNames.Moon,
            Base(101, 10, FirstEnemies),
            Base(102, 12, FirstEnemies, 101),
            Base(103, 14, FirstEnemies, 101),
            Boss(104, 16, Bosses.Worm, 102, 103),
            Base(105, 18, [Zombies.Claw, Zombies.Stabber, Zombies.Raptor], 104),
            Base(106, 21, [Zombies.Stabber, Worms.Biting, Spitters.Spitter], 104),
            Base(107, 23, [Zombies.Stabber, Worms.Biting, Crabs.Red], 105),
            Boss(108, 28, Bosses.Squid, 106, 107)),
    ];

    private static PlanetData Planet(int guid, string scene, params ZoneRow[] rows)
    {
        var zones = new OrderedDictionary<int, MapZoneData>();
        foreach (ZoneRow row in rows)
        {
            zones.Add(row.Guid, new MapZoneData
            {
                Guid = $"{row.Guid}",
                Type = row.Boss is null ? MapZoneData.Types.Base : MapZoneData.Types.Boss,
                RequiredWave = row.Wave,
                LockedBy = [.. row.LockedBy.Select(locking => zones[locking])],
                Base = s_hive,
                BaseHp = 1500 + (150 * row.Wave),
                SpawnRate = row.Wave < FastSpawnWave ? (2.5f, 6) : (1, 2.5f),
                Enemies = row.Enemies,
                Boss = row.Boss,
            });
        }
        return new PlanetData { Guid = $"{guid}", SceneName = scene, Zones = [.. zones.Values] };
    }

    private static ZoneRow Base(int guid, int wave, EnemyData[] enemies, params int[] lockedBy) => new(guid, wave, enemies, null, lockedBy);

    private static ZoneRow Boss(int guid, int wave, EnemyData boss, params int[] lockedBy) => new(guid, wave, [], boss, lockedBy);

    private sealed record ZoneRow(int Guid, int Wave, EnemyData[] Enemies, EnemyData? Boss, int[] LockedBy);
}
