/// <summary>Planets and their zones.</summary>
public static class PlanetMaps
{
    private static readonly EnemyBaseData s_hive = new(EnemyBases.Hive);

    public static PlanetData[] Rows() =>
    [   // guid, wave, health of the hive, seconds between its enemies, kinds of them, guids of the zones that lock it
        Planet(1, SceneNames.Moon,
            Base(101, 10, 8500, (3, 6), [Zombies.Claw, Zombies.Raptor]),
            Base(102, 17, 14000, (13, 17), [Zombies.Long, Zombies.Runner], 101),
            Base(103, 20, 45000, (13, 17), [Spitters.Spitter, Zombies.Stabber], 101),
            Boss(104, 22, Bosses.Worm, 102, 103),
            Base(105, 27, 52000, (28, 34), [Worms.Biting, Worms.Spraying], 104),
            Base(106, 34, 36000, (30, 36), [Crabs.Red, Zombies.Raptor], 104),
            Base(107, 37, 60000, (36, 42), [Spitters.Squidling, Crabs.Green], 105),
            Boss(108, 44, Bosses.Squid, 106, 107)),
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
                BaseHp = row.BaseHp,
                SpawnRate = row.SpawnRate,
                Enemies = row.Enemies,
                Boss = row.Boss,
                GoldCapacityHours = 1,
                BossSpawnLocations = MapZoneData.AllowedSpawnLocations.Bot,         // from the middle it may walk behind the bars
            });
        }
        return new PlanetData { Guid = $"{guid}", SceneName = scene, Zones = [.. zones.Values] };
    }

    private static ZoneRow Base(int guid, int wave, float health, RangedFloat spawnRate, EnemyData[] enemies, params int[] lockedBy) =>
        new(guid, wave, lockedBy) { BaseHp = health, SpawnRate = spawnRate, Enemies = enemies };

    private static ZoneRow Boss(int guid, int wave, EnemyData boss, params int[] lockedBy) => new(guid, wave, lockedBy) { Boss = boss };

    private sealed record ZoneRow(int Guid, int Wave, int[] LockedBy)
    {
        public float BaseHp { get; init; }
        public RangedFloat SpawnRate { get; init; }
        public EnemyData[] Enemies { get; init; } = [];
        public EnemyData? Boss { get; init; }
    }
}
