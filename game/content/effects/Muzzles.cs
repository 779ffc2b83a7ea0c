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
