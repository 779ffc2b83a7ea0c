/// <summary>Ground and light of the Moon, with its zones, the trails between them, and scenery.</summary>
public static class MoonGround
{
    private const int TrailPieces = 5;
    private const float ZoneRadius = 27;

    private static readonly Vector2 s_size = new(980, 480);

    private static readonly LightingPreset s_lowSun = new()
    {
        SunDirection = Vector3.Normalize(new(-0.66f, 0.68f, 0.05f)),
        Sun = new(1.9f, 1.72f, 1.48f),
        Sky = new(0.28f, 0.32f, 0.52f),
        Bounce = new(0.24f, 0.22f, 0.26f),
        Rim = new(0.30f, 0.36f, 0.56f),
        LeftTone = new(1, 1, 1.02f),
        RightTone = new(1.05f, 1, 0.95f),
        Clouds = 0.16f,
        Exposure = 0.98f,
        Bloom = 0.7f,
        Vignette = 0.34f,
    };

    private static readonly Surface s_surface = new()
    {
        Deep = Color.Rgb(0x46456A), Rock = Color.Rgb(0x5A587A), Dust = Color.Rgb(0x75708C), Pale = Color.Rgb(0x958CA0), Growth = Color.Rgb(0x5A8068), Lighting = s_lowSun,
    };

    private static readonly Crater[] s_craters =
    [
        new(-60, 45, 24, 9), new(-195, -25, 20, 8), new(-215, 60, 30, 10), new(-45, -105, 15, 6), new(40, 20, 22, 9), new(60, -75, 26, 9),
        new(-170, -125, 14, 5), new(-100, -30, 11, 4), new(-120, 85, 17, 6), new(10, 100, 20, 8), new(150, -40, 18, 7), new(210, 95, 26, 9),
        new(-320, -20, 28, 10), new(-300, -150, 20, 8), new(330, -20, 30, 10), new(180, -160, 22, 8), new(-300, 110, 22, 8), new(310, 110, 18, 7),
    ];

    /// <summary>Builds the ground for the given zones.</summary>
    public static void Build(SceneObject o, IReadOnlyList<(MapZoneData Data, Vector2 Position)> zones)
    {
        Trail[] trails = [.. zones.SelectMany(zone => zone.Data.LockedBy.Select(locking => new Trail(zones.First(other => other.Data == locking).Position, zone.Position, locking.IsCompleted)))];
        o.Add(new Ground
        {
            Size = s_size,
            Surface = s_surface,
            Craters = s_craters,
            Land = new ZoneLand
            {
                Zones = [.. zones.Select(zone => (new Vector3(zone.Position, zone.Data.Type == MapZoneData.Types.Boss ? 50 : 40), OwnerOf(zone.Data)))],
                Trails = [.. trails.SelectMany(trail => Enumerable.Range(0, TrailPieces).Select(i => Piece(trail, i)))],
            },
        });
        var landscape = new Landscape(3);
        Scatter(landscape, zones, trails);
        foreach (Trail trail in trails)
            Mark(o, landscape, trail);
        o.Add(new StaticMeshes { Things = landscape.Things });
    }

    private static ZoneLand.Owner OwnerOf(MapZoneData zone) =>
        zone.Type == MapZoneData.Types.Boss ? ZoneLand.Owner.Boss : zone.IsCompleted ? ZoneLand.Owner.Player : ZoneLand.Owner.Enemy;

    private static Vector4 Piece(Trail trail, int i)
    {
        Vector2 from = trail.At(i / (float)TrailPieces), to = trail.At((i + 1) / (float)TrailPieces);
        return new Vector4(from, to.X, to.Y);
    }

    /// <summary>Adds rocks and spires in random patches, away from zones and trails.</summary>
    private static void Scatter(Landscape landscape, IReadOnlyList<(MapZoneData Data, Vector2 Position)> zones, Trail[] trails)
    {
        const int Count = 1100;
        var random = new RandomNumbers(3);
        for (int i = 0; i < Count; i++)
        {
            Vector2 point = new(random.Range(-430f, 430f), random.Range(-225f, 225f));
            float wildness = MathF.Sin((point.X * 0.031f) + (2 * MathF.Sin(point.Y * 0.02f))) * MathF.Sin(point.Y * 0.043f);
            int kind = random.Range(0, 12);
            float yaw = random.Range(0f, 360f), size = 1 + (1.8f * random.Value * random.Value);
            if (wildness < 0.1f || zones.Any(zone => Vector2.Distance(point, zone.Position) < ZoneRadius) || trails.Any(trail => trail.DistanceTo(point) < 9))
                continue;
            Mesh mesh = kind == 0 ? Scenery.Crystals : kind < 4 ? Scenery.Spires[kind % 2] : Scenery.Rocks[kind % 3];
            landscape.Put(mesh, point.X, point.Y, yaw, size, 0.2f);
        }
    }

    /// <summary>Adds moving lights to an open trail, and bones to a closed one.</summary>
    private static void Mark(SceneObject o, Landscape landscape, Trail trail)
    {
        float length = Vector2.Distance(trail.From, trail.To), gap = ZoneRadius / length;
        int count = (int)(length * (1 - (2 * gap)) / (trail.IsOpen ? 10.5f : 14));
        var lights = new Vector3[count + 1];
        for (int i = 0; i <= count; i++)
        {
            float along = gap + ((1 - (2 * gap)) * i / count);
            Vector2 point = trail.At(along), direction = trail.At(along + 0.01f) - point;
            float yaw = MathF.Atan2(direction.X, direction.Y) * 180 / MathF.PI;
            landscape.Put(trail.IsOpen ? TrailModels.Beacon : TrailModels.Barrier, point.X, point.Y, yaw + (trail.IsOpen ? 0 : 23 * MathF.Sin(i * 5)), trail.IsOpen ? 1.4f : 1.9f);
            lights[i] = new Vector3(point.X, GroundPlane.Height, point.Y);
        }
        if (trail.IsOpen)
            o.Add(new TrailLights { Positions = lights });
    }

    /// <summary>Curved trail between two zones.</summary>
    private sealed record Trail(Vector2 From, Vector2 To, bool IsOpen)
    {
        private const float Bend = 0.16f;

        public Vector2 At(float part)
        {
            Vector2 way = To - From, middle = ((From + To) / 2) + (new Vector2(-way.Y, way.X) * (From.X + To.Y > 0 ? Bend : -Bend));
            return Vector2.Lerp(Vector2.Lerp(From, middle, part), Vector2.Lerp(middle, To, part), part);
        }

        public float DistanceTo(Vector2 point) => Enumerable.Range(0, 12).Min(i => Vector2.Distance(point, At(i / 11f)));
    }
}
