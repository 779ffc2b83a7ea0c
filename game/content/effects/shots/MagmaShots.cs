using static ShotKit;

/// <summary>Glowing lumps that light up the ground below them, and set it on fire.</summary>
public static class MagmaShots
{
    public static Template Muzzle => Moment("effect/muzzle-magma", new Flash(Color.Rgb(0xFF6A18), 9, 2, 0.25f),
        Fire with { Burst = 8, Direction = Vector3.UnitZ, Scatter = 0.3f, Speed = (3, 12), Life = (0.3f, 0.6f), Size = 0.7f, EndSize = (1, 1.6f) },
        Muzzles.Smoke(0x6A5058, 0x281C24) with { Burst = 5, Speed = (2, 8) },
        Embers with { Burst = 14, Direction = Vector3.UnitZ, Scatter = 0.7f, Speed = (6, 20) });

    /// <summary>For a radius of 5.</summary>
    public static Template Blast => Template.Of("effect/magma-blast", o => o.Add(new Particles
    {
        Emitters =
        [
            Fire with { Burst = 12, StaysAbove = true, Ahead = 0.5f, Speed = (3, 8), Life = (0.4f, 0.7f), Size = 0.9f, EndSize = (1.2f, 1.9f) },
            Puff(SpriteShape.SmokeA, 0x6C5058, 0x5C4C58, 0x1E141A, 0.85f) with
            {
                Burst = 9, StaysAbove = true, Ahead = 1, Speed = (4, 9), Drag = 3, Gravity = -3, Life = (0.9f, 1.7f), Size = 0.9f, EndSize = (1.5f, 2.3f),
            },
            Shine(SpriteShape.Dash, 0xFFC050, 0xFF4A08, 0xFF6010, 3.4f) with
            {
                Burst = 26, Additive = 0.6f, Direction = new(0, 0.6f, 0), Scatter = 1, StaysAbove = true, Speed = (10, 24), Gravity = 34,
                Life = (0.5f, 1), Size = (0.14f, 0.28f), EndSize = 0.07f, Stretch = 0.03f,
            },
        ],
        Flash = new Flash(Color.Rgb(0xFF6A18), 8, 1.7f, 0.5f),
        Stain = new Stain(4.5f, Color.Rgb(0x2A1418, 0.9f), Color.Rgb(0x0E0608), SpriteShape.Scorch),
        Duration = 0,
    }));

    /// <summary>Burning ground, for a radius of 5. It plays until it is stopped.</summary>
    public static Template Pool => Template.Of("effect/lava-pool", o => o.Add(new Particles
    {
        Emitters =
        [
            PoisonShots.Surface(SpriteShape.Lava, 0xFF9420, 0x4A1610, 1.8f) with { Additive = 0.1f },
            PoisonShots.Shimmer(0xFF5A10, 0.55f),
            new Emitter
            {
                Rate = 16, Disc = 4.2f, Offset = new(0, 1.1f, 0), Direction = Vector3.UnitY, Speed = 2.5f, Life = 0.55f, Size = 1.1f, EndSize = 0.3f, Angle = (-0.3f, 0.3f),
                Shape = SpriteShape.Tongue, Layer = SpriteLayer.Fire, Additive = 0.35f, Intensity = 2.2f, EndIntensity = 1.1f,
                Bright = Color.Rgb(0xFFC850, 0.95f), EndBright = Color.Rgb(0xFF5A10, 0), Dark = Color.Rgb(0xE84A10),
            },
        ],
        IsLooping = true,
    }));

    public static void AddLump(SceneObject o) => Add(o, 1);

    /// <summary>A small one, such as those that a large one breaks into.</summary>
    public static void AddCinder(SceneObject o) => Add(o, 0.5f);

    private static void Add(SceneObject o, float size)
    {
        o.AddSolid(Shots.Lump, 1.25f * size).Add(new Wobble { Spin = 7 });
        o.AddGroundGlow(4 * size, 0xFF5A10, 0.7f);
        o.AddGlow(3.2f * size, 0xFF6A14, 1.5f);
        o.AddTail(
            Fire with { RatePerUnit = 2.2f, Offset = new(0, 0, -0.9f), Speed = 1.2f, Drag = 0, Life = 0.34f, Size = 0.7f * size, EndSize = 0.2f * size },
            Embers with { Rate = 50, Speed = 5, Gravity = 22 });
    }

    private static Emitter Fire => Puff(SpriteShape.Fire, 0xFFA030, 0xB02808, 0xC03008) with { Layer = SpriteLayer.Fire, Additive = 0.2f, Intensity = 2.5f, EndIntensity = 1.2f, Drag = 4 };

    private static Emitter Embers => Shine(SpriteShape.Spark, 0xFFD070, 0xFF5010, 0xFF6A18, 4) with { Drag = 1, Gravity = 28, Life = (0.4f, 0.9f), Size = 0.12f, EndSize = 0.05f, Stretch = 0.035f };
}
