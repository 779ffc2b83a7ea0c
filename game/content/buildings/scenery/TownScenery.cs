/// <summary>Scenery between the buildings: houses and fields near the base, lanterns along the roads, and trees everywhere.</summary>
public static class TownScenery
{
    private const int TreeAttempts = 1250, BushAttempts = 340;

    private static readonly (float X, float Z, int Kind)[] s_fields = [(-56, 2.5f, 0), (-56, -3.4f, 1), (-49.3f, 2.5f, 2), (-49.5f, -3.4f, 0)];

    private static readonly (float X, float Z, int Kind, float Yaw)[] s_houses =
        [(-55, 14, 0, 20), (-46, 17.5f, 1, -25), (-58, 21, 2, 10), (-48.5f, 26, 0, -10), (-61, 29, 1, 25), (-50, -20, 0, 15), (-56, -24, 2, -20), (-47.5f, -27,
            1, 5)];

    /// <summary>Models with their transforms relative to the centre of the town.</summary>
    public static IReadOnlyList<(Mesh Mesh, Matrix4x4 Place)> Models => field ??= Generate().Things;

    private static Landscape Generate()
    {
        var landscape = new Landscape(5);
        var random = new RandomNumbers(5);
        var room = new TownFreeSpace();
        landscape.Put(TownHouses.Pier, 45.6f, 4, 82);
        foreach ((float x, float z, int kind) in s_fields)
        {
            landscape.Put(TownHouses.Fields[kind], x, z, 0);
            room.Reserve(x, z, 3.4f);
        }
        foreach ((float x, float z, int kind, float yaw) in s_houses)
        {
            landscape.Put(TownHouses.Houses[kind], x, z, yaw, 1.15f);
            room.Reserve(x, z, 2.6f);
        }
        foreach (Way way in TownGround.Ways)
            AddLanterns(landscape, room, way);
        for (int i = 0; i < 20; i++)        // rows of poplars between the columns of buildings
        {
            float x = (i % 4 < 2 ? -15 : 15) + (i % 2 == 0 ? -2.2f : 2.2f), z = -26 + i / 4 * 13;
            if (room.TryReserve(x, z, 1.2f))
                landscape.Put(TownPlants.Poplar, x, z, i * 50, i % 2 == 0 ? 1 : 0.92f);
        }
        for (int i = 0; i < TreeAttempts; i++)
            AddTree(landscape, room, random);
        for (int i = 0; i < BushAttempts; i++)
        {
            float x = random.Range(-90f, 90), z = random.Range(-44f, 44), size = random.Range(0.7f, 1.2f), yaw = random.Range(0f, 360);
            if (!room.TryReserve(x, z, 0.9f * size))
                continue;
            if (random.Range(0, 6) == 0)
                landscape.Put(Scenery.Rocks[random.Range(0, 3)], x, z, yaw, size * 0.5f);
            else
                landscape.Put(TownPlants.Bushes[random.Range(0, 3)], x, z, yaw, size);
        }
        return landscape;
    }

    /// <summary>Adds lanterns on alternating sides of a road.</summary>
    private static void AddLanterns(Landscape landscape, TownFreeSpace freeSpace, Way way)
    {
        Vector2 direction = Vector2.Normalize(way.To - way.From), aside = new Vector2(-direction.Y, direction.X) * (way.HalfWidth + 0.75f);
        for (float along = 5; along < Vector2.Distance(way.From, way.To) - 2; along += 10)
        {
            Vector2 position = way.From + direction * along + aside * ((int)(along / 10) % 2 == 0 ? 1 : -1);
            if (TownFreeSpace.DistanceToObstacle(position) < -0.4f)
                continue;
            landscape.Put(TownHouses.Lantern, position.X, position.Y, 0);
            freeSpace.Reserve(position.X, position.Y, 0.7f);
        }
    }

    /// <summary>Adds a tree. Trees form groups, which are denser towards the border of the picture.</summary>
    private static void AddTree(Landscape landscape, TownFreeSpace freeSpace, RandomNumbers random)
    {
        float x = random.Range(-90f, 90), z = random.Range(-46f, 48), size = random.Range(0.75f, 1.35f), yaw = random.Range(0f, 360), chance = random.Value;
        float border = MathF.Min(1.25f, MathF.Max(MathF.Abs(x) / 60, MathF.Abs(z) / 41));
        float wood = MathF.Sin(x * 0.13f + 2.1f * MathF.Sin(z * 0.07f)) * MathF.Sin(z * 0.17f + 1.4f * MathF.Sin(x * 0.06f));
        if (wood + 1.5f * border * border * border - 0.55f < 0.35f * chance || !freeSpace.TryReserve(x, z, 1.55f * size))
            return;
        int kind = (int)(MathF.Sin(x * 0.09f + 1) * 2 + MathF.Cos(z * 0.11f) * 2 + 4) % 4;
        landscape.Put(TownPlants.Trees[kind == 3 && random.Range(0, 3) > 0 ? 0 : kind], x, z, yaw, size);
    }
}
