/// <summary>Effects of small projectiles at their hits: sparks and debris. The forward direction (or up, on the ground) is where the projectile came from.</summary>
public static class Impacts
{
    public static Template Flesh => Template.Of("impact/flesh", o =>
    {
        o.Add(new Particles { Emitters = [Star(0x4090FF), Chips, Drops], Flash = new Flash(Color.Rgb(0x70B0FF), 3.5f, 0.8f, 0.08f), Duration = 0 });
        o.Add(new SoundWhenUsed { Sound = BattleSounds.HitFlesh });
    });

    public static Template Laser => Template.Of("impact/laser", o =>
    {
        o.Add(new Particles { Emitters = [Star(0x40D8FF), Chips with { Dark = Color.Rgb(0x40D8FF), EndDark = Color.Rgb(0x2080FF) }, Drops], Flash = new Flash(Color.Rgb(0x40D8FF), 4.5f, 1, 0.1f), Duration = 0 });
        o.Add(new SoundWhenUsed { Sound = BattleSounds.HitFlesh });
    });

    /// <summary>Hit on a shield: no blood, but more sparks.</summary>
    public static Template Shield => Template.Of("impact/shield", o =>
    {
        o.Add(new Particles { Emitters = [Star(0xB0D8FF), Chips with { Burst = 14, Speed = (14, 34) }], Flash = new Flash(Color.Rgb(0xB0D8FF), 4, 1, 0.08f), Duration = 0 });
        o.Add(new SoundWhenUsed { Sound = BattleSounds.HitShield });
    });

    public static Template Ground => Template.Of("impact/ground", o =>
    {
        o.Add(new Particles { Emitters = [Dust, Grains], Duration = 0 });
        o.Add(new SoundWhenUsed { Sound = BattleSounds.HitGround });
    });

    private static Emitter Chips => new()
    {
        Burst = 6, Direction = Vector3.UnitZ, Scatter = 0.9f, Speed = (10, 24), Drag = 3, Gravity = 20, Life = (0.1f, 0.25f), Size = (0.08f, 0.14f), EndSize = 0.04f, Stretch = 0.03f,
        Shape = SpriteShape.Spark, Layer = SpriteLayer.Spark, Additive = 1, Intensity = 4, EndIntensity = 2,
        Bright = Color.Rgb(0xE8F4FF), EndBright = Color.Rgb(0x80B8FF), Dark = Color.Rgb(0x4090FF), EndDark = Color.Rgb(0x3050C0),
    };

    internal static Emitter Drops => new()
    {
        Burst = 5, Direction = Vector3.UnitZ, Scatter = 0.8f, Speed = (4, 12), Drag = 1, Gravity = 26, Life = (0.25f, 0.5f), Size = (0.12f, 0.26f), EndSize = 0.08f, Stretch = 0.03f,
        Shape = SpriteShape.Spark, Intensity = 1.2f, EndIntensity = 1, Bright = Color.Rgb(0xA83448), EndBright = Color.Rgb(0xA83448), Dark = Color.Rgb(0x5A182E),
    };

    private static Emitter Dust => new Emitter
    {
        Burst = 6, Direction = Vector3.UnitY, Scatter = 0.9f, StaysAbove = true, Speed = (4, 12), Drag = 5, Life = (0.35f, 0.8f), Size = (0.4f, 0.6f), EndSize = (1, 1.8f), Angle = (-0.5f, 0.5f),
        Shape = SpriteShape.SmokeB,
    }.InGroundColor(0.6f);

    private static Emitter Grains => new()
    {
        Burst = 7, Direction = Vector3.UnitY, Scatter = 0.7f, StaysAbove = true, Speed = (7, 18), Gravity = 32, Life = (0.2f, 0.5f), Size = (0.08f, 0.18f), Spin = (-14, 14),
        Shape = SpriteShape.Shard, Bright = Color.Rgb(0x8A7886), EndBright = Color.Rgb(0x8A7886), Dark = Color.Rgb(0x3A3046),
    };

    private static Emitter Star(uint color) => new()
    {
        Burst = 1, Offset = new Vector3(0, 0, 0.2f), Life = 0.07f, Size = 0.9f, EndSize = 1.3f, Shape = SpriteShape.Flash, Layer = SpriteLayer.Spark, Additive = 0.9f, Intensity = 4, EndIntensity = 1.5f,
        Bright = Color.Rgb(0xF4FAFF), EndBright = Color.Rgb(0xC8E0FF), Dark = Color.Rgb(color),
    };
}
