/// <summary>Planes with bombs, mines or napalm. They share one hull, and their loads are visible from above.</summary>
public static class Planes
{
    /// <summary>Y is the height of the flight. At a greater height, the plane would be outside the screen for most of its path.</summary>
    private static readonly Vector3 s_start = new(30, 45, -50);

    private static readonly Brush
        s_flame = new() { Shape = SpriteShape.Spark, Bright = Color.Rgb(0xE8FCFF), Dark = Color.Rgb(0x3AB0FF), Intensity = 3.5f },
        s_vapour = new() { Bright = Color.Rgb(0xFFFFFF, 0.5f), Dark = Color.Rgb(0xD8E4F0), Intensity = 1.1f };

    public static Template Bomber => Template.Of("skill/bomber", o =>
    {
        AddHull(o);
        AddPair(o, Shots.Bomb, new(1.9f, -0.7f, 1.6f), 1.5f);
        AddPair(o, Shots.Bomb, new(4.9f, -0.5f, 0.4f), 1.5f);
        o.Add(new Bombardment { BombPrefab = PlaneLoads.Bomb, DropDelay = 0.2f, startOffsetFromCenter = s_start, flyingSFX = StrikeSounds.Plane });
    });

    public static Template HeavyBomber => Template.Of("skill/heavy-bomber", o =>
    {
        AddHull(o);
        o.Add(new BigBomb
        {
            BombPrefab = PlaneLoads.HeavyBomb,
            Load = AddLoad(o, Shots.Bomb, new(0, -1.6f, 1.4f), PlaneLoads.HeavyBombSize),
            bombDropOffset = 10,
            startOffsetFromCenter = s_start,
            flyingSFX = StrikeSounds.Plane,
        });
    });

    public static Template MineLayer => Template.Of("skill/mine-layer", o =>
    {
        AddHull(o);
        AddPair(o, StrikeModels.Mine, new(1.9f, 0.5f, 0.4f), 0.8f);
        AddPair(o, StrikeModels.Mine, new(4.9f, 0.2f, -0.8f), 0.8f);
        o.Add(new Minebardment { MinePrefab = PlaneLoads.Mine, DropDelay = 0.4f, moveSpeed = 60, startOffsetFromCenter = s_start, flyingSFX = StrikeSounds.Plane });
    });

    public static Template NapalmBomber => Template.Of("skill/napalm-bomber", o =>
    {
        AddHull(o);
        AddPair(o, StrikeModels.Canister, new(1.9f, -0.4f, 1.4f), 1.3f);
        AddPair(o, StrikeModels.Canister, new(6.8f, 0, -1.4f), 1.6f);
        o.Add(new Napalm { BombPrefab = PlaneLoads.NapalmBomb, DropDelay = 0.25f, moveSpeed = 80, startOffsetFromCenter = s_start, flyingSFX = StrikeSounds.Plane });
    });

    private static void AddHull(SceneObject o)
    {
        o.Transform.IsInterpolated = true;
        o.AddSolid(PlaneModels.Hull);
        for (int side = -1; side <= 1; side += 2)
        {
            o.AddChild("Engine", engine =>
            {
                engine.Transform.LocalPosition = new Vector3(3.3f * side, 0.3f, -3.1f);
                engine.AddStreak(-3.4f, 0, 0.7f, s_flame);
                Trails.Cyan.Instantiate(engine);
            });
            o.AddChild("Tip", tip =>
            {
                tip.Transform.LocalPosition = new Vector3(7 * side, 0, -2.6f);
                tip.Add(new Trail { Brush = s_vapour, Width = 0.3f, Life = 0.35f });
            });
        }
    }

    private static void AddPair(SceneObject o, Shape load, Vector3 position, float size)
    {
        AddLoad(o, load, position, size);
        AddLoad(o, load, position with { X = -position.X }, size);
    }

    private static SceneObject AddLoad(SceneObject o, Shape load, Vector3 position, float size)
    {
        SceneObject solid = o.AddSolid(load, size);
        solid.Transform.LocalPosition = position;
        return solid;
    }
}
