/// <summary>Flash and smoke where a shot leaves a barrel, along the object's forward direction.</summary>
public static class Muzzles
{
    public static Template Gun => Template.Of("effect/muzzle-gun", o => o.Add(new Particles
    {
        Emitters = [Star(0xFFB04A), Tongue(0xFFB04A)],
        Flash = new Flash(Color.Rgb(0xFFB04A), 5.5f, 1.5f, 0.09f),
        Duration = 0,
    }));

    public static Template Cannon => Template.Of("effect/muzzle-cannon", o => o.Add(new Particles
    {
        Emitters = [Star(0xFF9A3C) with { Size = 2.8f, EndSize = 2.1f }, Tongue(0xFF9A3C) with { Size = 1.4f, EndSize = 1, Speed = 76 }, Smoke],
        Flash = new Flash(Color.Rgb(0xFF9A3C), 10.5f, 1.5f, 0.09f),
        Duration = 0,
    }));

    /// <summary>Flashes for as long as the main gun fires, once for each of its shots.</summary>
    public static Particles GunFire => new()
    {
        Emitters = [Star(0xFFA040) with { Size = 2, EndSize = 1.4f }, Tongue(0xFFA040), Smoke with { Burst = 1, Speed = (3, 8), EndSize = (1.2f, 1.8f), Life = (0.3f, 0.6f) }],
        Flash = new Flash(Color.Rgb(0xFFB04A), 7, 1.5f, 0.07f),
        Duration = 0.095f,
        IsLooping = true,
        PlaysWhenShown = false,
    };

    public static Template Laser => Template.Of("effect/muzzle-laser", o => o.Add(new Particles
    {
        Emitters = [Star(0x40D8FF) with { Size = 2.2f, EndSize = 1.2f }, Tongue(0x40D8FF)],
        Flash = new Flash(Color.Rgb(0x40D8FF), 7, 1.5f, 0.09f),
        Duration = 0,
    }));

    /// <summary>One brass case for each time that it is told to. They jump out to the right.</summary>
    public static Particles Casings => new()
    {
        Emitters =
        [
            new Emitter
            {
                Direction = new Vector3(1, 0.9f, -0.2f), Scatter = 0.25f, Speed = (7, 11), Gravity = 34, Life = (0.7f, 1), Size = 0.22f, Spin = (-25, 25),
                Shape = SpriteShape.Dash, Intensity = 1.6f, EndIntensity = 1, Bright = Color.Rgb(0xFFD890), EndBright = Color.Rgb(0xE0B060), Dark = Color.Rgb(0x8A5A20),
            },
        ],
        PlaysWhenShown = false,
    };

    private static Emitter Smoke => new()
    {
        Burst = 7, Direction = Vector3.UnitZ, Scatter = 0.25f, Speed = (4, 15), Drag = 4, Gravity = -1.5f, Life = (0.5f, 1.2f), Size = 0.95f, EndSize = (2.1f, 3.4f),
        Angle = (-0.5f, 0.5f), Shape = SpriteShape.SmokeA,
        Bright = Color.Rgb(0xE8E2EA, 0.75f), EndBright = Color.Rgb(0xC8C2D2, 0), Dark = Color.Rgb(0x8A8096),
    };

    private static Emitter Star(uint color) => new()
    {
        Burst = 1, Offset = new(0, 0, 0.5f), Life = 0.07f, Size = 1.5f, EndSize = 1.1f, Shape = SpriteShape.Flash, Layer = SpriteLayer.Spark,
        Additive = 0.85f, Intensity = 4.5f, EndIntensity = 2, Bright = Color.Rgb(0xFFF4D0), EndBright = Color.Rgb(0xFFE0A0), Dark = Color.Rgb(color),
    };

    private static Emitter Tongue(uint color) => new()
    {
        Burst = 1, Offset = new(0, 0, 1.2f), Direction = Vector3.UnitZ, Speed = 40, Life = 0.07f, Size = 0.75f, EndSize = 0.5f, Stretch = 0.045f,
        Shape = SpriteShape.Spark, Layer = SpriteLayer.Spark, Additive = 1, Intensity = 4, EndIntensity = 2,
        Bright = Color.Rgb(0xFFF0C0), EndBright = Color.Rgb(0xFFD080), Dark = Color.Rgb(color),
    };
}
