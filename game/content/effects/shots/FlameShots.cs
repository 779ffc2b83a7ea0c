using static ShotKit;

/// <summary>Continuous cones along the forward direction. They play until they are stopped.</summary>
public static class FlameShots
{
    /// <summary>Cone of fire.</summary>
    /// <param name="reach">Length in units.</param>
    /// <param name="degrees">Angle to each side.</param>
    /// <param name="density">Share of the normal density, for flames that several soldiers throw side by side.</param>
    public static Template Flame(float reach, float degrees, float density = 1)
    {
        Emitter blaze = new()       // flat and falling, so that enemies stand out above the fire
        {
            Rate = reach * degrees * density * 0.36f, Direction = Vector3.UnitZ, Scatter = Spread(degrees), IsFan = true, Speed = (reach * 2.1f, reach * 3.1f), Drag = 2.2f, Gravity = 14, IsFlat = true,
            Life = (0.42f, 0.6f), Size = 0.45f, EndSize = (1.4f, 2.6f), Stretch = 0.02f, Shape = SpriteShape.Flames, Layer = SpriteLayer.Fire,
            Additive = 0.35f, Intensity = 1.8f, EndIntensity = 0.9f,
            Bright = Color.Rgb(0xFFC040, 0.45f), EndBright = Color.Rgb(0xF0701E, 0), Dark = Color.Rgb(0xF0500E), EndDark = Color.Rgb(0x6A2C08),
        };
        Emitter soot = blaze with
        {
            Rate = blaze.Rate / 9, Ahead = reach * 0.62f, Speed = (reach * 0.5f, reach), Gravity = -9, Life = (0.6f, 1), Size = 1.6f, EndSize = (2.6f, 3.6f), Spin = (-1, 1), Stretch = 0, FadeIn = 0.35f,
            Shape = SpriteShape.SmokeB, Layer = SpriteLayer.Smoke, Additive = 0, Intensity = 1, EndIntensity = 1,
            Bright = Color.Rgb(0x6A4038, 0.3f), EndBright = Color.Rgb(0x4A4050, 0), Dark = Color.Rgb(0x2A1620), EndDark = Color.Rgb(0x2A2430),
        };
        Emitter tongues = Shine(SpriteShape.Spark, 0xFFF0B8, 0xFF9A30, 0xFF8A20, 2.2f) with
        {
            Rate = blaze.Rate / 3, Direction = Vector3.UnitZ, Scatter = Spread(degrees) * 0.8f, IsFan = true, Ahead = 1.5f, Speed = (reach * 2, reach * 3), Drag = 1.5f,
            Life = (0.12f, 0.3f), Size = 0.6f, EndSize = 1.5f, Stretch = 0.04f,
        };
        Emitter embers = Shine(SpriteShape.Spark, 0xFFE090, 0xFF6A20, 0xFF7A20, 4) with
        {
            Rate = 36 * density, Direction = Vector3.UnitZ, Scatter = Spread(degrees) * 1.3f, Speed = (reach * 2, reach * 3.2f), Drag = 2.2f, Gravity = -8, StaysAbove = true,
            Life = (0.5f, 1), Size = 0.14f, EndSize = 0.06f, Stretch = 0.025f,
        };
        Emitter glow = new()
        {
            Rate = 16 * density, Offset = new(0, -1.6f, reach * 0.5f), Disc = reach * 0.15f, IsFlat = true, Life = 0.3f, Size = reach * 0.55f, FadeIn = 0.4f,
            Layer = SpriteLayer.Ground, Additive = 1, Intensity = 0.18f, Bright = Color.Rgb(0xFF6A18, 0.7f),
        };
        return Cone($"effect/flame-{reach}-{degrees}-{density}", new Flash(Color.Rgb(0xFF8A30), 8, 0.8f, 0.2f), blaze, soot, tongues, embers, glow);
    }

    /// <summary>Cone of poisonous fumes with drops.</summary>
    /// <param name="reach">Length in units.</param>
    /// <param name="degrees">Angle to each side.</param>
    public static Template Poison(float reach, float degrees) => Cone($"effect/poison-spray-{reach}-{degrees}", null,
        Puff(SpriteShape.Mist, 0xB0F050, 0x70B830, 0x3C7414, 0.32f) with
        {
            Rate = reach * degrees * 0.3f, Radius = 0.8f, Direction = Vector3.UnitZ, Scatter = Spread(degrees) * 1.15f, IsFan = true, Speed = (reach * 1.8f, reach * 2.9f), Drag = 2.2f,
            Life = (0.6f, 0.9f), Size = 0.7f, EndSize = (3, 4.6f), Spin = (-2, 2), Additive = 0.05f, Intensity = 1.1f,
        },
        new Emitter
        {
            Rate = 320, Radius = 1.2f, Direction = new(0, 0.04f, 1), Scatter = Spread(degrees) * 1.15f, IsFan = true, Speed = (reach * 1.6f, reach * 3), Drag = 2.2f, Gravity = 14,
            Life = (0.5f, 0.75f), Size = (0.16f, 0.36f), EndSize = 0.24f, Stretch = 0.018f, Shape = SpriteShape.Spark, Additive = 0.3f, Intensity = 1.5f, EndIntensity = 0.9f,
            Bright = Color.Rgb(0xDCFF90), EndBright = Color.Rgb(0xA8F040, 0.5f), Dark = Color.Rgb(0x70B820),
        });

    private static float Spread(float degrees) => MathF.Tan(degrees * MathF.PI / 180) * 0.8f;

    private static Template Cone(string id, Flash? flash, params Emitter[] emitters) => Template.Of(id, o => o.Add(new Particles
    {
        Emitters = emitters,
        Flash = flash,
        Duration = 0.12f,
        IsLooping = true,
    }));
}
