using static ShotKit;

/// <summary>Green drops that leave a bubbling pool. The sprayer's cone is <see cref="FlameShots.Poison"/>, the explosion <see cref="Blasts.Acid"/>.</summary>
public static class PoisonShots
{
    public static Template Muzzle => Spit("effect/muzzle-poison", 1);

    /// <summary>Large splash for the skill.</summary>
    public static Template Gush => Spit("effect/poison-gush", 1.9f);

    /// <summary>Pool with a radius of 4.3. Plays until it is stopped.</summary>
    public static Template Pool => Template.Of("effect/acid-pool", o => o.Add(new Particles
    {
        Emitters =
        [
            // Dark and transparent, so that the ground and green enemies stay visible.
            Surface(SpriteShape.Acid, 0x4E8A2A, 0x04180E, 1) with { Burst = 3, Bright = Color.Rgb(0x4E8A2A, 0.6f) },
            Shimmer(0x70D818, 0.07f),
            Puff(SpriteShape.Bubble, 0xE8FFB0, 0xB8F060, 0x80D020) with
            {
                Rate = 14, Disc = 4.2f, Offset = new(0, 0.3f, 0), Direction = Vector3.UnitY, Speed = 0.9f, Life = 0.7f, Size = 0.2f, EndSize = 0.65f, Additive = 0.2f, Intensity = 1.4f,
            },
            Puff(SpriteShape.Mist, 0xB8F070, 0x90C850, 0x5C9028, 0.09f) with
            {
                Rate = 14, Disc = 4.2f, Offset = new(0, 0.3f, 0), Direction = Vector3.UnitY, Scatter = 0.3f, Speed = 1.8f, Life = 1.4f, Size = 0.7f, EndSize = 2.2f,
            },
        ],
        IsLooping = true,
    }));

    public static void AddDrop(SceneObject o)
    {
        o.AddSolid(Shots.Drop, 1.25f).Add(new Wobble { Tremble = 0.22f });
        o.Add(Marks.Under(1.5f));
        o.AddGlow(1.9f, 0x86E422, 0.7f);
        o.AddTail(Puff(SpriteShape.Bubble, 0xC8FF80, 0x90E830, 0x70C020) with
        {
            RatePerUnit = 1.5f, Radius = 0.3f, Speed = 1, Gravity = 14, Life = 0.6f, Size = 0.2f, EndSize = 0.34f, Additive = 0.2f, Intensity = 1.3f,
        });
    }

    /// <summary>Surface of a pool. Its pictures have nearly the same angle and fade into each other, which looks like slow movement.</summary>
    internal static Emitter Surface(SpriteShape shape, uint bright, uint dark, float intensity) => new()
    {
        Burst = 2, Rate = 2.5f, IsFlat = true, Life = 1.6f, Size = 5, Angle = 0, Spin = 0.06f, FadeIn = 0.2f, Shape = shape, Layer = SpriteLayer.Ground,
        Intensity = intensity, Bright = Color.Rgb(bright), EndBright = Color.Rgb(bright, 0), Dark = Color.Rgb(dark),
    };

    /// <summary>Light of a pool on the ground around it.</summary>
    internal static Emitter Shimmer(uint color, float intensity) => new()
    {
        Burst = 1, Rate = 3, IsFlat = true, Life = 1, Size = 8.5f, FadeIn = 0.4f, Layer = SpriteLayer.Ground, Additive = 1, Intensity = intensity, Bright = Color.Rgb(color, 0.6f),
    };

    private static Template Spit(string id, float size) => Moment(id, new Flash(Color.Rgb(0x90E020), 5 * size, 0.8f, 0.15f),
        new Emitter
        {
            Burst = (int)(12 * size * size), Direction = Vector3.UnitZ, Scatter = 0.5f, Speed = (5, 16 * size), Drag = 1, Gravity = 24, Life = (0.25f, 0.5f),
            Size = (0.1f, 0.22f), EndSize = 0.08f, Stretch = 0.03f, Shape = SpriteShape.Dash, Additive = 0.2f, Intensity = 1.5f, EndIntensity = 0.75f,
            Bright = Color.Rgb(0xC8FF70), EndBright = Color.Rgb(0x90E030), Dark = Color.Rgb(0x6AB818),
        },
        Puff(SpriteShape.Drops, 0xB8FF50, 0x90E030, 0x60A818) with
        {
            Burst = 1, Offset = new(0, 0, 0.6f), Direction = Vector3.UnitZ, Speed = 6, Drag = 4, Life = 0.28f, Size = 0.6f * size, EndSize = 1.7f * size, Additive = 0.1f, Intensity = 1.4f,
        });
}
