using static ShotKit;

/// <summary>Magenta plasma: bolts and four kinds of beams.</summary>
public static class PlasmaShots
{
    private static readonly Brush
        s_bolt = new() { Shape = SpriteShape.Spark, Bright = Color.Rgb(0xFFE0F8), Dark = Color.Rgb(0xFF3CC8), Intensity = 4.2f },
        s_orb = new() { Shape = SpriteShape.Orb, Bright = Color.White, Dark = Color.Rgb(0xFF60D8), Intensity = 2.5f };

    public static Template Muzzle => Moment("effect/muzzle-plasma", new Flash(Color.Rgb(0xFF50D0), 6, 1.3f, 0.12f),
        Shine(SpriteShape.Ring, 0xFFC0F0, 0xFF50D0, 0xFF40C8, 2.2f) with { Burst = 1, Direction = Vector3.UnitZ, Speed = 3, Life = 0.2f, Size = 0.4f, EndSize = 2 },
        Shine(SpriteShape.Orb, 0xFFFFFF, 0xFF80E0, 0xFF40D0, 3) with { Burst = 1, Offset = new(0, 0, 0.4f), Life = 0.1f, Size = 1.2f, EndSize = 0.7f });

    public static Template Hit => Moment("effect/plasma-hit", new Flash(Color.Rgb(0xFF40D0), 6, 1.6f, 0.18f),
        Shine(SpriteShape.Ring, 0xFFD0F4, 0xFF40D0, 0xFF40D0, 2.6f) with { Burst = 1, Life = 0.22f, Size = 0.4f, EndSize = 2.4f },
        Shine(SpriteShape.Orb, 0xFFFFFF, 0xFF80E0, 0xFF40D0, 3.5f) with { Burst = 1, Life = 0.13f, Size = 1.6f, EndSize = 0.8f },
        Shine(SpriteShape.Glow, 0xFFA0E8, 0x9030FF, 0xFF50D0, 2.4f) with { Burst = 10, Speed = (5, 12), Drag = 4, Life = (0.2f, 0.45f), Size = 0.34f, EndSize = 0.06f });

    /// <summary>Start of a skill's beam.</summary>
    public static Template Discharge => Moment("effect/plasma-discharge", new Flash(Color.Rgb(0xFF50D0), 13, 2.4f, 0.25f),
        Shine(SpriteShape.Ring, 0xFFC0F0, 0xFF50D0, 0xFF40C8, 2.4f) with { Burst = 1, Direction = Vector3.UnitZ, Speed = 6, Life = 0.3f, Size = 0.8f, EndSize = 4.2f },
        Shine(SpriteShape.Orb, 0xFFFFFF, 0xFF80E0, 0xFF40D0, 3) with { Burst = 1, Life = 0.2f, Size = 2.2f, EndSize = 0.8f });

    /// <summary>Light from the dish while its beam is active.</summary>
    public static Template Outflow => Template.Of("effect/plasma-outflow", o => o.AddTail(
        Shine(SpriteShape.Ring, 0xFFC0F0, 0xFF50D0, 0xFF40C8, 2) with { Rate = 9, Direction = Vector3.UnitZ, Speed = 20, Life = 0.35f, Size = 2.4f, EndSize = 0.7f },
        Sparks with { Rate = 30, Direction = Vector3.UnitZ, Scatter = 0.6f }));

    public static Template Charge => Template.Of("effect/plasma-charge", o => o.AddTail(Gathering(0xFFE0F8, 0xFF40D0)));

    /// <summary>Ball of light at the muzzle while charging.</summary>
    public static Template Swelling => Template.Of("effect/plasma-swelling", o => o.AddTail(
        Shine(SpriteShape.Orb, 0xFFFFFF, 0xFF80E0, 0xFF40D0, 2) with { Burst = 1, Rate = 14, Life = 0.16f, Size = 0.8f, EndSize = 1.2f, StaysWithObject = true }));

    /// <summary>Hit of a skill on a single enemy.</summary>
    public static Template GreatHit => Moment("effect/plasma-great-hit", new Flash(Color.Rgb(0xFF40D0), 15, 3, 0.4f),
        Shine(SpriteShape.Ring, 0xFFD0F4, 0xFF40D0, 0xFF40D0, 2.6f) with { Burst = 2, Life = (0.3f, 0.5f), Size = 1, EndSize = (4.5f, 7) },
        Shine(SpriteShape.Flash, 0xFFFFFF, 0xFF80E0, 0xFF40D0, 3.5f) with { Burst = 1, Life = 0.22f, Size = 4.5f, EndSize = 2 },
        Sparks with { Burst = 26, Direction = Vector3.UnitZ, Scatter = 1.1f, Speed = (18, 50), Life = (0.3f, 0.7f) });

    /// <summary>Sparks on a target while a beam hits it.</summary>
    public static Template Spot => Template.Of("effect/beam-spot", o => o.AddTail(
        Shine(SpriteShape.Flash, 0xFFFFFF, 0xFF80E0, 0xFF40D0, 4) with { Burst = 1, Rate = 16, Life = 0.12f, Size = (2.6f, 3.6f), EndSize = 1.8f },
        Sparks with
        {
            Burst = 5, Rate = 28, Direction = Vector3.UnitY, Scatter = 1.2f, Speed = (16, 30), Drag = 1, Gravity = 40, Life = (0.35f, 0.6f), Size = (0.2f, 0.32f),
            Intensity = 5, EndIntensity = 3, EndBright = Color.Rgb(0xFF80E0),
        }));

    private static Emitter Sparks => Shine(SpriteShape.Spark, 0xFFE0F8, 0x9030FF, 0xFF50D0, 3.5f) with
    {
        Speed = (8, 20), Drag = 3, Life = (0.2f, 0.4f), Size = (0.12f, 0.22f), EndSize = 0.05f, Stretch = 0.04f,
    };

    public static void AddBolt(SceneObject o)
    {
        o.AddStreak(-4.2f, 1, 0.95f, s_bolt);
        o.AddGlow(2.3f, 0xFF40D0, 1.5f);
        o.AddStreak(-0.9f, 0.9f, 0.9f, s_orb);
        o.AddTail(Shine(SpriteShape.Glow, 0xFF50D0, 0x8030FF, 0xFF50D0, 1.5f) with { RatePerUnit = 1.5f, Offset = new(0, 0, -1), Life = 0.12f, Size = 0.75f, EndSize = 0.2f });
    }
}
