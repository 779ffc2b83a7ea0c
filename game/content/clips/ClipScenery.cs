/// <summary>Ground, light and surroundings of a clip, on the battlefield or in the town.</summary>
public static class ClipScenery
{
    private static readonly LightingPreset s_evening = new()
    {
        Sun = new(2.55f, 1.72f, 1.02f), Sky = new(0.25f, 0.30f, 0.52f), Bounce = new(0.26f, 0.16f, 0.18f), Rim = new(0.75f, 0.62f, 0.75f),
        LeftTone = new(1.10f, 1, 0.88f), RightTone = new(0.92f, 1, 1.12f), Clouds = 0, Vignette = 0.55f, Bloom = 0.95f,
    };

    private static readonly Surface
        s_battlefield = new() { Dust = Color.Rgb(0x585069), Pale = Color.Rgb(0x7C7088), DustAmount = 0.6f, RockAmount = 0.35f, Lighting = s_evening },
        s_meadow = new()
        {
            Deep = Color.Rgb(0x3A4A3C), Rock = Color.Rgb(0x50603E), Dust = Color.Rgb(0x64704A), Pale = Color.Rgb(0x7C8054), Growth = Color.Rgb(0x4E7040), DustAmount = 0.6f, RockAmount = 0,
            Lighting = s_evening with { Sun = new(2.4f, 1.84f, 1.16f), Sky = new(0.38f, 0.42f, 0.62f), Vignette = 0.4f },
        };

    private static readonly Emitter s_embers = ShotKit.Shine(SpriteShape.Spark, 0xFFD8A0, 0xFF8A40, 0xFF9A50, 2.5f) with
    {
        Burst = 50, Rate = 14, Offset = new(0, 5, 0), Radius = 20, Direction = new(0.7f, 0.5f, -0.2f), Scatter = 0.5f, Speed = (0.8f, 2.2f), Life = (3, 6), Size = (0.05f, 0.1f), FadeIn = 0.2f,
    };

    private static readonly Traveller[] s_people =
    [
        .. Enumerable.Range(0, 7).Select(i => new Traveller(TownVehicles.Workers[i % 3], Route.Ellipse(new(0, 0), new Vector2(12.5f + (i % 3))))
            { Speed = 2.2f + (0.2f * (i % 4)), Start = i * 13, Size = 0.95f, Move = TownVehicles.Walk }),
        new(TownVehicles.Haulers[0], Route.Ellipse(new(0, 0), new Vector2(16.5f))) { Speed = 4.4f, Start = 58 },
        new(TownVehicles.Drone, Route.Ellipse(new(0, 4), new Vector2(15, 9))) { Speed = 4, Height = 12, Move = TownVehicles.Hover },
    ];

    public static IEnumerable<Mesh> Meshes => Wilderness().Things.Concat(Town().Things).Select(thing => thing.Mesh);

    public static void Build(SceneObject o, bool isTown)
    {
        Vector2 center = new(o.Transform.Position.X, o.Transform.Position.Z);
        o.Add(new Ground { Surface = isTown ? s_meadow : s_battlefield, Center = center, Size = new(70, 42), IsTemporary = true, Paving = isTown ? new Paving(center, 45, 15) : null });
        o.Add(new StaticMeshes { Things = (isTown ? Town() : Wilderness()).Things });
        if (isTown)
            o.Add(new Traffic { Travellers = s_people, ShadowBrush = Marks.Contact });
        else
            o.AddChild("Air", air => air.Add(new Particles { Emitters = [s_embers], IsLooping = true }));
        o.AddChild("Sun", sun => sun.Add(new Light())).Transform.LookAlong(-new Vector3(-0.62f, 0.60f, 0.30f));
    }

    private static Landscape Wilderness() => new Landscape(3)
        .Put(Scenery.Ribs, -22, 24, 70, 1.1f, 0.6f).Put(Scenery.Spires[0], -44, 18, 20, 1.3f).Put(Scenery.Spires[1], -36, 34, 200, 1.2f).Put(Scenery.Crystals, -6, 17, 10, 1.2f)
        .Cluster(Scenery.Rocks, Scenery.Plants, -12, 15, 1.3f).Cluster(Scenery.Rocks, Scenery.Plants, 7, 17, 1.5f).Cluster(Scenery.Rocks, Scenery.Plants, -30, -10, 1.2f)
        .Scatter([.. Scenery.Rocks, .. Scenery.Plants, .. Scenery.Plants], 36, new(50, 36), Rect.FromCorners(new(-40, -7), new(20, 8)), new(14, -16), 15);

    private static Landscape Town() => new Landscape(8)
        .Put(TownHouses.Houses[0], -19, 17, 150).Put(TownHouses.Houses[1], -6, 24, 170).Put(TownHouses.Houses[2], 13, 23, 200)
        .Cluster(TownPlants.Bushes, TownPlants.Bushes, -15, 5, 1).Cluster(TownPlants.Bushes, TownPlants.Bushes, 17, 9, 1)
        .Scatter(TownPlants.Trees, 26, new(52, 40), default, new(3, -6), 21).Scatter(TownPlants.Bushes, 24, new(40, 30), default, new(0, 0), 16);
}
