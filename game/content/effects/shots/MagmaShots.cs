using static ShotKit;

/// <summary>Glowing magma that lights the ground and sets it on fire.</summary>
public static class MagmaShots
{
    public static Template Muzzle => Moment("effect/muzzle-magma", new Flash(Color.Rgb(0xFF6A18), 9, 2, 0.25f),
        Fire with { Burst = 8, Direction = Vector3.UnitZ, Scatter = 0.3f, Speed = (3, 12), Life = (0.3f, 0.6f), Size = 0.7f, EndSize = (1, 1.6f) },
        Muzzles.Smoke(0x6A5058, 0x281C24) with { Burst = 5, Speed = (2, 8) },
        Embers with { Burst = 14, Direction = Vector3.UnitZ, Scatter = 0.7f, Speed = (6, 20) });

    /// <summary>Eruption at the muzzle during a burst.</summary>
    public static Template Eruption => Template.Of("effect/eruption", o => o.AddTail(
        Embers with { Rate = 60, Direction = new(0, 0.3f, 1), Scatter = 0.5f, Speed = (10, 26), Size = 0.16f },
        Muzzles.Smoke(0x6A5058, 0x281C24) with { Burst = 0, Rate = 14, Speed = (3, 8), Gravity = -6, EndSize = (1.5f, 2.4f) }));

    public static Template Blast => Template.Of("effect/magma-blast", o => o.Add(Splash));

    /// <summary>Splash with a radius of 6.</summary>
    public static Particles Splash => new()
    {
        Emitters =
        [
            Blasts.ShockRing with { Life = 0.35f, Size = 1.5f, EndSize = 6.5f, Bright = Color.Rgb(0xFF8A30, 0.8f), EndBright = Color.Rgb(0xFF4A10, 0) },
            Fire with { Burst = 12, StaysAbove = true, Ahead = 0.6f, Speed = (4, 11), Life = (0.4f, 0.7f), Size = 1.1f, EndSize = (1.4f, 2.3f) },
            Puff(SpriteShape.SmokeA, 0x6C5058, 0x5C4C58, 0x1E141A, 0.85f) with
            {
                Burst = 7, StaysAbove = true, Ahead = 1, Speed = (4, 9), Drag = 3, Gravity = -4, Life = (0.9f, 1.6f), Size = 1, EndSize = (1.6f, 2.5f),
            },
            Shine(SpriteShape.Dash, 0xFFC050, 0xFF4A08, 0xFF6010, 3.4f) with
            {
                Burst = 26, Additive = 0.6f, Direction = new(0, 0.9f, 0), Scatter = 1, StaysAbove = true, Speed = (10, 24), Gravity = 40,
                Life = (0.5f, 1), Size = (0.17f, 0.34f), EndSize = 0.08f, Stretch = 0.03f,
            },
        ],
        Flash = new Flash(Color.Rgb(0xFF6A18), 9.5f, 1.7f, 0.5f),
        Stain = new Stain(5.4f, Color.Rgb(0x382428, 0.7f), Color.Rgb(0x120A0C), SpriteShape.Scorch),
        Duration = 0,
    };

    public static Template CinderHit => Moment("effect/cinder-hit", null,
        Fire with { Burst = 3, Speed = (2, 5), Life = (0.2f, 0.35f), Size = 0.5f, EndSize = 1 },
        Embers with { Burst = 8, Speed = (6, 16) });

    /// <summary>Burning ground with a radius of 6. Plays until it is stopped.</summary>
    public static Template Pool => Template.Of("effect/lava-pool", o => o.AddTail(Ground(default, 6)));

    /// <summary>Row of burning areas along the forward direction.</summary>
    public static Template Rift(float[] middles, float radius) =>
        Template.Of("effect/lava-rift", o => o.AddTail([.. middles.SelectMany(z => Ground(new Vector3(0, 0, z), radius))]));

    public static void AddLump(SceneObject o) => Add(o, 1,
        Puff(SpriteShape.SmokeA, 0x5C4048, 0x4C4050, 0x1E141A, 0.7f) with
        {
            RatePerUnit = 1.1f, Offset = new(0, 0, -2.5f), Radius = 0.4f, Speed = 1, Life = (0.4f, 0.7f), Size = 0.7f, EndSize = 1.4f, FadeIn = 0.2f,
        },
        Flames(1), Embers with { Rate = 50, Speed = 5, Gravity = 22 });

    /// <summary>Small fragment of a magma projectile.</summary>
    public static void AddCinder(SceneObject o) => Add(o, 0.4f, Flames(0.4f) with { Life = 0.08f });

    private static void Add(SceneObject o, float size, params Emitter[] tail)
    {
        o.AddSolid(Shots.Lump, 1.7f * size).Add(new Wobble { Spin = 7 });
        o.AddGroundGlow(4 * size, 0xFF5A10, 0.6f);
        o.AddGlow(3 * size, 0xFF6A14, 0.55f);
        o.AddTail(tail);
    }

    private static Emitter Flames(float size) => Fire with
    {
        RatePerUnit = 2.8f, Offset = new(0, 0, -1.9f * size), Radius = 0.4f * size, Speed = 2, Drag = 0, Life = (0.14f, 0.26f), Size = (0.7f * size, size), EndSize = 0.4f * size,
    };

    private static Emitter[] Ground(Vector3 middle, float radius) =>
    [
        PoisonShots.Shimmer(0xFF4A08, 0.22f) with { Offset = middle, Size = radius * 1.7f },
        Crust(middle, radius) with { Burst = 3, Rate = 0, Life = 0.9f, FadeIn = 0, Size = radius * 0.6f, Intensity = 3 },         // white-hot while it spreads
        Crust(middle, radius) with { Burst = 0, Rate = 4 },
        Fires.OnGround(middle, radius * 0.8f, count: radius * radius * 0.17f, size: 1.8f) with { Burst = 0 },
    ];

    private static Emitter Crust(Vector3 middle, float radius) => PoisonShots.Surface(SpriteShape.Lava, 0xFF6C10, 0x1C0A0C, 1.9f) with
    {
        Offset = middle, Size = radius / 0.82f, EndSize = radius / 0.82f, Angle = middle.Z, Spin = 0, EndIntensity = 1.1f, EndBright = Color.Rgb(0xE02C08, 0),
    };

    private static Emitter Fire => Puff(SpriteShape.Fire, 0xFFA030, 0xB02808, 0xC03008) with { Layer = SpriteLayer.Fire, Additive = 0.2f, Intensity = 2.5f, EndIntensity = 1.2f, Drag = 4 };

    private static Emitter Embers => Shine(SpriteShape.Spark, 0xFFD070, 0xFF5010, 0xFF6A18, 4) with { Drag = 1, Gravity = 28, Life = (0.4f, 0.9f), Size = 0.12f, EndSize = 0.05f, Stretch = 0.035f };
}
