/// <summary>Explosions. Each consists of a flash, a fireball, smoke and a mark on the ground.</summary>
public static class Blasts
{
    internal const float Reach = 9;          // radius for which the shock ring is authored

    public static Stain Scorch => new((4.6f, 5.6f), Color.Rgb(0x342C38, 0.72f), Color.Rgb(0x100C14), SpriteShape.Scorch);

    public static Template Explosion => Template.Of("effect/explosion", o => o.Add(new Particles
    {
        Emitters = [Blaze, ShockRing, Fireball, BrightFire, Cloud, Lumps, Sparks, Earth],
        Flash = new Flash(Color.Rgb(0xFF9A3C), 12, 3.2f, 0.55f),
        Stain = Scorch,
        Duration = 0.1f,
    }));

    /// <summary>Explosion with the given radius and its sound. Small explosions are frequent, so they have fewer particles.</summary>
    public static Template Fire(float radius) => Template.Of($"effect/blast-{radius}", o =>
    {
        o.Transform.LocalScale = new Vector3(radius / Reach);
        o.Add(new Particles
        {
            Emitters = radius < 7 ? [Blaze, ShockRing, Fireball, BrightFire, Cloud with { Burst = 9, Life = (0.7f, 1.4f) }, Sparks with { Burst = 18 }]
                : [Blaze, ShockRing, Fireball, BrightFire, Cloud with { Burst = 16, Life = (0.9f, 2) }, Lumps, Sparks, Earth],
            Flash = new Flash(Color.Rgb(0xFF9A3C), 12, 2.4f, 0.4f),
            Stain = radius < 7 ? Scorch with { Bright = Scorch.Bright.Fade(0.45f) } : Scorch,
            Duration = 0.1f,
        });
        o.Add(new SoundWhenUsed { Sound = radius < 7 ? BlastSounds.Small : radius < 10 ? BlastSounds.Medium : BlastSounds.Large });
    });

    /// <summary>Explosion of a large building. Authored at a small size, because it is enlarged twenty times.</summary>
    public static Template Collapse => Template.Of("effect/collapse", o =>
    {
        o.Transform.LocalScale = new Vector3(0.11f);
        Explosion.Instantiate(o);
    });

    /// <summary>Explosion of an enemy's projectile: green drops, fumes, and a puddle that stays for a while.</summary>
    public static Template Acid => Template.Of("effect/acid-blast", o => o.Add(new Particles
    {
        Emitters = [AcidRing, AcidSplash, AcidDrops, AcidFumes],
        Flash = new Flash(Color.Rgb(0x9AF03C), 7, 1.4f, 0.25f),
        Stain = UnitEffects.Acid,
        Duration = 0.1f,
    }));

    private static Emitter AcidRing => ShockRing with
    {
        Life = 0.35f, Size = 1, EndSize = 4.6f, Bright = Color.Rgb(0xCBFF6A, 0.8f), EndBright = Color.Rgb(0x8AD63A, 0), Dark = Color.Rgb(0x4E8A2A),
    };

    private static Emitter AcidSplash => new()
    {
        Burst = 8, StaysAbove = true, Speed = (3, 8), Drag = 4, Life = (0.3f, 0.5f), Size = (0.8f, 1.2f), EndSize = (1.6f, 2.4f), Shape = SpriteShape.Drops,
        Intensity = 1.8f, EndIntensity = 1, Bright = Color.Rgb(0xD2FF6E), EndBright = Color.Rgb(0x9ADE40, 0), Dark = Color.Rgb(0x4E8A2A),
    };

    private static Emitter AcidDrops => Sparks with
    {
        Burst = 22, Speed = (8, 20), Size = (0.16f, 0.34f), Additive = 0.3f, Intensity = 2.2f, EndIntensity = 1.2f,
        Bright = Color.Rgb(0xD6FF70), EndBright = Color.Rgb(0x9ADE40), Dark = Color.Rgb(0x5AA02A), EndDark = Color.Rgb(0x3A6A22),
    };

    private static Emitter AcidFumes => Cloud with
    {
        Burst = 9, Speed = (2, 5), Life = (0.7f, 1.4f), Size = (0.8f, 1.3f), EndSize = (1.6f, 2.4f), Shape = SpriteShape.Mist,
        Bright = Color.Rgb(0xB4EA58, 0.5f), EndBright = Color.Rgb(0x88BE4A, 0), Dark = Color.Rgb(0x4E7A2E),
    };

    internal static Emitter Blaze => new()
    {
        Burst = 2, Offset = new(0, 1.2f, 0), Life = 0.14f, Size = (4.4f, 5.6f), EndSize = 8, Angle = (-3, 3),
        Shape = SpriteShape.Flash, Layer = SpriteLayer.Spark, Additive = 1, Intensity = 2.4f, EndIntensity = 0,
        Bright = Color.Rgb(0xFFE2A0), EndBright = Color.Rgb(0xFFB060, 0), Dark = Color.Rgb(0xFF8030),
    };

    internal static Emitter ShockRing => new()
    {
        Burst = 1, Life = 0.5f, Size = 2, EndSize = 9, IsFlat = true,
        Shape = SpriteShape.Ring, Layer = SpriteLayer.Ground, Additive = 0.9f, Intensity = 1.6f, EndIntensity = 0.2f,
        Bright = Color.Rgb(0xFFD9A0, 0.8f), EndBright = Color.Rgb(0xFFB080, 0), Dark = Color.Rgb(0xC07050),
    };

    /// <summary>Mostly opaque puffs, which give the explosion its shape.</summary>
    internal static Emitter Fireball => new()
    {
        Burst = 17, StaysAbove = true, Ahead = 0.6f, Speed = (6, 15), Drag = 4.5f, Gravity = -3,
        Life = (0.55f, 1), Size = (0.9f, 1.5f), EndSize = (2, 3), Spin = (-1, 1),
        Shape = SpriteShape.Fire, Layer = SpriteLayer.Fire, Additive = 0.04f, Intensity = 2.4f, EndIntensity = 0.45f,
        Bright = Color.Rgb(0xFFB848), EndBright = Color.Rgb(0xC23A1A, 0), Dark = Color.Rgb(0xC8300C), EndDark = Color.Rgb(0x2E1624),
    };

    /// <summary>Bright puffs on top of the others.</summary>
    internal static Emitter BrightFire => Fireball with
    {
        Burst = 9, Offset = new(0, 1, 0), Speed = (2, 6), Life = (0.35f, 0.6f), EndSize = (1.5f, 2.1f),
        Additive = 0.25f, Intensity = 4.2f, EndIntensity = 1.5f,
        Bright = Color.Rgb(0xFFE69A), EndBright = Color.Rgb(0xFF8A34, 0), Dark = Color.Rgb(0xFF8426), EndDark = Color.Rgb(0xC03412),
    };

    internal static Emitter Cloud => new()
    {
        Burst = 22, StaysAbove = true, Ahead = 1.5f, Speed = (5, 12), Drag = 3, Gravity = -2.6f,
        Life = (1.2f, 2.6f), Size = (1.2f, 2), EndSize = (2.4f, 4), Angle = (-0.5f, 0.5f), Spin = (-0.4f, 0.4f), FadeIn = 0.05f,
        Shape = SpriteShape.SmokeA,
        Bright = Color.Rgb(0xC49A8C, 0.95f), EndBright = Color.Rgb(0x9C90A8, 0), Dark = Color.Rgb(0x3A2434), EndDark = Color.Rgb(0x4A4058),
    };

    /// <summary>Burning fragments with trails of smoke.</summary>
    internal static Emitter Lumps => new()
    {
        Burst = 5, Direction = new(0, 0.9f, 0), Scatter = 0.9f, StaysAbove = true, Speed = (13, 20), Gravity = 30, Life = (0.35f, 0.6f), Size = 0.4f, EndSize = 0.2f,
        Shape = SpriteShape.Fire, Layer = SpriteLayer.Fire, Intensity = 3, Bright = Color.Rgb(0xFFC060), Dark = Color.Rgb(0xE04A14),
        Wake = new Emitter
        {
            Rate = 30, Life = (0.4f, 0.9f), Size = 0.6f, EndSize = 0.9f, FadeIn = 0.12f, Shape = SpriteShape.SmokeA, Intensity = 1.3f, EndIntensity = 1,
            Bright = Color.Rgb(0xB89088, 0.85f), EndBright = Color.Rgb(0x8A7C92, 0), Dark = Color.Rgb(0x4A3040), EndDark = Color.Rgb(0x4A4058),
        },
    };

    internal static Emitter Sparks => new()
    {
        Burst = 40, StaysAbove = true, Speed = (14, 40), Drag = 1.6f, Gravity = 32, Life = (0.3f, 0.85f), Size = (0.1f, 0.2f), EndSize = 0.05f, Stretch = 0.035f,
        Shape = SpriteShape.Spark, Layer = SpriteLayer.Spark, Additive = 1, Intensity = 5, EndIntensity = 2,
        Bright = Color.Rgb(0xFFE9A8), EndBright = Color.Rgb(0xFF7A2A), Dark = Color.Rgb(0xFF8A3A), EndDark = Color.Rgb(0xC0402A),
    };

    internal static Emitter Earth => new()
    {
        Burst = 12, Direction = new(0, 0.6f, 0), Scatter = 1, StaysAbove = true, Speed = (10, 20), Drag = 0.6f, Gravity = 34,
        Life = (0.6f, 1.1f), Size = (0.2f, 0.5f), EndSize = 0.2f, Spin = (-14, 14), Shape = SpriteShape.Shard,
        Bright = Color.Rgb(0x6A5A70), EndBright = Color.Rgb(0x6A5A70), Dark = Color.Rgb(0x2A2236),
    };
}
