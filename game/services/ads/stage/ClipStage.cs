using Engine.Physics;

/// <summary>Small battlefield far away from the scene, where a clip shows an item in action. Its own camera, light and ground replace those of the scene.</summary>
public sealed class ClipStage : Component
{
    private const float CameraDistance = 52, ZoomPerSecond = 0.02f, TurnPerSecond = 1.8f, Reach = 400;

    private static readonly Vector3 s_origin = new(3000, GroundPlane.Height, 0);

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

    private static readonly Func<Creature>[] s_kinds = [() => Creatures.Walker, () => Creatures.Runner, () => Creatures.Claw];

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

    private Vector3 _focus;
    private float _pitch, _yaw;

    public required Transform Rig { get; init; }
    public required Camera Camera { get; init; }

    public List<ClipMonster> Horde { get; } = [];

    /// <summary>The standing monster that has come farthest.</summary>
    public ClipMonster? FirstStanding => Horde.Where(static monster => !monster.HasFallen).MaxBy(static monster => monster.Position.X);

    public static ClipStage Build(ShopItem item)
    {
        ClipStage stage = null!;
        bool isTown = item is ShopBuilding;
        Game.Current.Scenes.Persistent.Add("Clip stage", o =>
        {
            o.Layer = Layers.Ground;
            o.Transform.Position = s_origin;
            o.Add(new Ground
            {
                Surface = isTown ? s_meadow : s_battlefield, Center = new(s_origin.X, s_origin.Z), Size = new(70, 42), IsTemporary = true,
                Paving = isTown ? new Paving(new(s_origin.X, s_origin.Z), 45, 15) : null,
            });
            o.Add(new BoxCollider { Center = new(0, -5, 0), Size = new(200, 10, 200), StopsBodies = true });
            o.Add(new StaticMeshes { Things = (isTown ? Town() : Wilderness()).Things });
            if (isTown)
                o.Add(new Traffic { Travellers = s_people, ShadowBrush = Marks.Contact });
            else
                o.AddChild("Air", air => air.Add(new Particles { Emitters = [s_embers], IsLooping = true }));
            o.AddChild("Sun", sun => sun.Add(new Light())).Transform.LookAlong(-new Vector3(-0.62f, 0.60f, 0.30f));
            Camera camera = null!;
            SceneObject rig = o.AddChild("Rig", view => view.AddChild("Camera", eye =>
            {
                eye.Add(new CameraShake());
                camera = eye.Add(new Camera { FarClip = 4 * CameraDistance, IsIndependent = true, Perspective = CameraDistance });
            }));
            stage = o.Add(new ClipStage { Rig = rig.Transform, Camera = camera });
        });
        stage.StartRoutine(ClipActs.Of(item, stage));
        return stage;
    }

    /// <summary>Builds the meshes of the stage in the background, so that the first clip starts at once.</summary>
    public static void Prepare() => _ = Task.Run(static () =>
    {
        foreach (Part part in s_kinds.SelectMany(static kind => kind().Variants).SelectMany(static rig => rig.Parts.ToArray()))
            _ = part.Shape.Mesh.Bounds;
        foreach ((Mesh mesh, _) in Wilderness().Things.Concat(Town().Things))
            _ = mesh.Bounds;
    });

    /// <summary>Position on the ground of the stage, or above it.</summary>
    public static Vector3 At(float x, float z, float height = 0) => s_origin + new Vector3(x, height, z);

    /// <summary>Places the camera, which then slowly moves on.</summary>
    public void Look(Vector3 at, float pitch, float yaw, float halfHeight)
    {
        (_focus, _pitch, _yaw, Camera.HalfHeight) = (at, pitch, yaw, halfHeight);
        OnUpdate();
    }

    /// <summary>Adds monsters that walk to the right, in rows of three.</summary>
    /// <param name="x">Position of the first row.</param>
    /// <param name="z">Middle of the rows.</param>
    /// <param name="count">Number of monsters.</param>
    /// <param name="hits">Bullets until one falls.</param>
    public void AddHorde(float x, float z, int count, int hits = 1)
    {
        for (int i = 0; i < count; i++)
        {
            Func<Creature> kind = s_kinds[i * 7 % 5 % s_kinds.Length];
            Template template = Template.Of($"clip/{kind().Name}", o => o.AddEnemy(kind(), new ClipMonster(), radius: 1.5f, health: (1, 0), damage: (0, 0), gold: (0, 0), speed: (4, 4), range: 2, power: 0));
            Vector3 place = At(x - (3.8f * (i / 3)) - (i * 5 % 7 * 0.4f), z + (((i % 3) - 1) * 3.9f) + (i * 3 % 5 * 0.3f));
            ClipMonster monster = template.Instantiate(place, Rotations.FromAngles(0, 90, 0), Object).Get<ClipMonster>()!;
            (monster.HitsLeft, monster.Speed) = (hits, 3.6f + (i * 3 % 4 * 0.4f));
            Horde.Add(monster);
        }
    }

    /// <summary>Lets all monsters within a radius fall.</summary>
    public void Blast(Vector3 center, float radius)
    {
        foreach (ClipMonster monster in Horde)
        {
            if (Vector3.Distance(monster.Position, center) < radius)
                monster.TakeDamage(1, center, Vector3.Zero, 2, explosion: true);
        }
    }

    protected override void OnUpdate()
    {
        _yaw += TurnPerSecond * Clock.Delta;
        Camera.HalfHeight *= 1 - (ZoomPerSecond * Clock.Delta);
        Rig.Rotation = Rotations.FromAngles(_pitch, _yaw, 0);
        Rig.Position = _focus - (Rig.Forward * CameraDistance);
    }

    /// <summary>Removes what the weapons have left in the scene: shots, fires and blasts.</summary>
    protected override void OnRemoved()
    {
        foreach (SceneObject root in Game.Current.Scenes.Active.Roots.ToArray())
        {
            if (root != Object && Vector3.Distance(root.Transform.Position, s_origin) < Reach)
                root.Destroy();
        }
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
