using static ShotKit;

/// <summary>Unbroken cones that grow outwards, along the object's forward direction. They play as long as they are told to.</summary>
public static class FlameShots
{
    /// <summary>Fire.</summary>
    /// <param name="reach">Units.</param>
    /// <param name="degrees">To each side.</param>
    public static Template Flame(float reach, float degrees) => Cone($"effect/flame-{reach}-{degrees}", new Flash(Color.Rgb(0xFF8A30), 9, 1.1f, 0.2f), new Emitter
    {
        Rate = 240, Direction = Vector3.UnitZ, Scatter = Spread(degrees), IsFan = true, Speed = (reach * 2.9f, reach * 4.2f), Drag = 2.2f, Gravity = -4,
        Life = (0.42f, 0.6f), Size = 0.42f, EndSize = (1.8f, 2.8f), Spin = (-4, 4), Shape = SpriteShape.Fire, Layer = SpriteLayer.Fire,
        Additive = 0.3f, Intensity = 2.4f, EndIntensity = 0.9f,
        Bright = Color.Rgb(0xFFD468, 0.88f), EndBright = Color.Rgb(0xF0602A, 0), Dark = Color.Rgb(0xF0561A), EndDark = Color.Rgb(0x6A2026),
    });

    /// <summary>Poison: fumes with drops in them.</summary>
    /// <inheritdoc cref="Flame"/>
    public static Template Poison(float reach, float degrees) => Cone($"effect/poison-spray-{reach}-{degrees}", null,
        Puff(SpriteShape.SmokeB, 0xC8F878, 0x88C840, 0x4C8418, 0.55f) with
        {
            Rate = 240, Offset = new(0, 0, 0.2f), Radius = 0.8f, Direction = Vector3.UnitZ, Scatter = Spread(degrees), IsFan = true, Speed = (reach * 2.3f, reach * 3.2f), Drag = 2.2f,
            Life = (0.5f, 0.7f), Size = 0.3f, EndSize = (1.6f, 2.5f), Additive = 0.05f, Intensity = 1.1f,
        },
        new Emitter
        {
            Rate = 240, Radius = 0.8f, Direction = Vector3.UnitZ, Scatter = Spread(degrees), IsFan = true, Speed = (reach * 2.5f, reach * 3.5f), Drag = 2.2f, Gravity = 6,
            Life = (0.5f, 0.7f), Size = 0.14f, EndSize = 0.1f, Stretch = 0.025f, Shape = SpriteShape.Dash, Additive = 0.3f, Intensity = 1.5f, EndIntensity = 0.75f,
            Bright = Color.Rgb(0xDCFF90), EndBright = Color.Rgb(0xA8F040, 0.6f), Dark = Color.Rgb(0x70B820),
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
