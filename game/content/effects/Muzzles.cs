/// <summary>Muzzle flashes and smoke along the forward direction.</summary>
public static class Muzzles
{
    public static Template Gun => Template.Of("effect/muzzle-gun", o => o.Add(new Particles
    {
        Emitters = Flame(0x4090FF, 1),
        Flash = new Flash(Color.Rgb(0x70B0FF), 5.5f, 1.5f, 0.09f),
        Duration = 0,
    }));

    public static Template Cannon => Template.Of("effect/muzzle-cannon", o => o.Add(new Particles
    {
        Emitters = [.. Flame(0x4090FF, 1.9f), Smoke(0xE8E2EA, 0x8A8096)],
        Flash = new Flash(Color.Rgb(0x70B0FF), 10.5f, 1.5f, 0.09f),
        Duration = 0,
    }));

    /// <summary>Flash of a skill.</summary>
    public static Template Heavy => ShotKit.Moment("effect/muzzle-heavy", new Flash(Color.Rgb(0x70B0FF), 14, 2.2f, 0.16f),
        [.. Flame(0x3070FF, 2.8f), Smoke(0xE8E2EA, 0x8A8096) with { Burst = 12, Scatter = 0.6f, Speed = (6, 22) }]);

    /// <summary>Smoke that rises from a barrel after a shot.</summary>
    public static Template Wisp => Template.Of("effect/muzzle-smoke", o => o.Add(new Particles
    {
        Emitters = [Smoke(0xE8E2EA, 0x8A8096) with { Burst = 0, Rate = 12, Speed = (0.5f, 1.5f), Gravity = -5, Size = 0.3f, EndSize = (0.8f, 1.2f), FadeIn = 0.2f }],
        Duration = 0.7f,
    }));

    /// <summary>Flashes while the main gun fires, one per shot.</summary>
    public static Particles GunFire => new()
    {
        Emitters = [.. Flame(0x4090FF, 1.3f), Smoke(0xE8E2EA, 0x8A8096) with { Burst = 1, Speed = (3, 8), EndSize = (1.2f, 1.8f), Life = (0.3f, 0.6f) }],
        Flash = new Flash(Color.Rgb(0x70B0FF), 7, 1.5f, 0.07f),
        Duration = 0.095f,
        IsLooping = true,
        PlaysWhenShown = false,
    };

    public static Template Laser => Template.Of("effect/muzzle-laser", o => o.Add(new Particles
    {
        Emitters = Flame(0x40D8FF, 1.4f),
        Flash = new Flash(Color.Rgb(0x40D8FF), 7, 1.5f, 0.09f),
        Duration = 0,
    }));

    /// <summary>Emits one brass case per call, to the right.</summary>
    public static Particles Casings => new()
    {
        Emitters =
        [
            new Emitter
            {
                Direction = new Vector3(1, 0.9f, -0.2f), Scatter = 0.25f, Speed = (7, 11), Gravity = 34, Life = (0.7f, 1), Size = 0.1f, Stretch = 0.03f,
                Shape = SpriteShape.Dash, Intensity = 1.6f, EndIntensity = 1, Bright = Color.Rgb(0xFFD890), EndBright = Color.Rgb(0xE0B060), Dark = Color.Rgb(0x8A5A20),
            },
        ],
        PlaysWhenShown = false,
    };

    /// <summary>Star-shaped white flash with a tongue in front.</summary>
    /// <param name="color">Colour of the edges.</param>
    /// <param name="size">1: size for a turret.</param>
    /// <param name="side">Position among several flashes: -1 and 1 point outwards.</param>
    internal static Emitter[] Flame(uint color, float size, float side = 0) =>
    [
        new Emitter
        {
            Burst = 1, Offset = new(side * size * 0.9f, 0, 0.5f * size), Life = 0.07f, Size = 1.5f * size, EndSize = 1.1f * size, Shape = SpriteShape.Flash, Layer = SpriteLayer.Spark,
            Additive = 0.85f, Intensity = 4.5f, EndIntensity = 2, Bright = Color.Rgb(0xF4FAFF), EndBright = Color.Rgb(0xC8E0FF), Dark = Color.Rgb(color),
        },
        new Emitter
        {
            Burst = 1, Offset = new(side * size * 0.9f, 0, 1.2f * size), Direction = new(side * 0.35f, 0, 1), Speed = 40 * size, Life = 0.07f, Size = 0.75f * size, EndSize = 0.5f * size, Stretch = 0.045f,
            Shape = SpriteShape.Spark, Layer = SpriteLayer.Spark, Additive = 1, Intensity = 4, EndIntensity = 2,
            Bright = Color.Rgb(0xE8F4FF), EndBright = Color.Rgb(0xA0C8FF), Dark = Color.Rgb(color),
        },
    ];

    internal static Emitter Smoke(uint bright, uint dark) => new()
    {
        Burst = 6, Direction = Vector3.UnitZ, Scatter = 0.25f, Speed = (4, 20), Drag = 4, Gravity = -1.5f, Life = (0.4f, 0.9f), Size = 0.7f, EndSize = (1.6f, 2.6f),
        Angle = (-0.5f, 0.5f), Shape = SpriteShape.SmokeA,
        Bright = Color.Rgb(bright, 0.5f), EndBright = Color.Rgb(bright, 0), Dark = Color.Rgb(dark),
    };
}
