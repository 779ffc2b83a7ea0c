/// <summary>Fire and smoke that last for a while.</summary>
public static class Fires
{
    /// <summary>Effect on a burning unit. Its object is at the centre of the body.</summary>
    public static Template Burning => Template.Of("effect/burning", o => o.Add(new Particles { Emitters = [Tongues, Soot], IsLooping = true }));

    /// <summary>Fire that people sit around.</summary>
    public static Template Camp => Template.Of("effect/camp-fire", o => o.Add(new Particles { Emitters = [Tongues with { Rate = 30, Radius = 0.6f, Size = (1, 1.5f) }, Soot with { Rate = 6 }], IsLooping = true }));

    /// <summary>Fire that gathers before a throw.</summary>
    public static Template Gathering => Template.Of("effect/gathering-fire", o => o.Add(new Particles
    {
        Emitters =
        [
            new Emitter
            {
                Rate = 46, Ahead = 4.5f, Speed = (-11, -8), Life = 0.45f, Size = (0.35f, 0.7f), EndSize = 0.9f, FadeIn = 0.3f, StaysWithObject = true,
                Shape = SpriteShape.Fire, Layer = SpriteLayer.Fire, Additive = 0.4f, Intensity = 2.6f, EndIntensity = 3.6f,
                Bright = Color.Rgb(0xFFC860), EndBright = Color.Rgb(0xFFE8B0), Dark = Color.Rgb(0xF05A18),
            },
            new Emitter
            {
                Rate = 14, Life = 0.35f, Size = (2.4f, 3.4f), EndSize = 4.4f, FadeIn = 0.4f, StaysWithObject = true,
                Layer = SpriteLayer.Spark, Additive = 1, Intensity = 1.5f, EndIntensity = 0.4f, Bright = Color.Rgb(0xFFB050, 0.7f), EndBright = Color.Rgb(0xFF7020, 0), Dark = Color.Rgb(0xFF6A1E),
            },
        ],
        PlaysWhenShown = false,
        IsLooping = true,
    }));

    /// <summary>Thin smoke from something that burnt down long ago.</summary>
    public static Template Smoulder => Template.Of("effect/smoulder", o => o.Add(new Particles
    {
        Emitters =
        [
            new Emitter
            {
                Rate = 5, Radius = 0.5f, Direction = new(0.4f, 0.9f, 0.15f), Scatter = 0.2f, Speed = (2.4f, 3.4f), Life = (2.5f, 4), Size = 0.6f, EndSize = (2.4f, 3.6f),
                Angle = (-0.5f, 0.5f), Spin = 0.15f, FadeIn = 0.15f, Shape = SpriteShape.SmokeA,
                Bright = Color.Rgb(0x8C8094, 0.6f), EndBright = Color.Rgb(0x8C8098, 0), Dark = Color.Rgb(0x3A3044), EndDark = Color.Rgb(0x4A4058),
            },
        ],
        IsLooping = true,
    }));

    /// <summary>Low fire and smoke in the wreck of a turret.</summary>
    public static Template Wreck => Template.Of("effect/wreck", o => o.Add(new Particles
    {
        Emitters =
        [
            Tongues with { Rate = 10, Radius = 0.5f, Size = (0.6f, 1) },
            BlackSmoke with { Rate = 6, Size = 0.9f, EndSize = (2.8f, 3.8f) },
        ],
        IsLooping = true,
    }));

    /// <summary>First damage effect of a building: black smoke.</summary>
    public static Template Smoke => Template.Of("effect/smoke", o => o.Add(new Particles { Emitters = [BlackSmoke], IsLooping = true }));

    /// <summary>Second damage effect of a building: fire below the smoke.</summary>
    public static Template Blaze => Template.Of("effect/blaze", o => o.Add(new Particles
    {
        Emitters = [Tongues with { Rate = 30, Radius = 1, Size = (1, 1.8f) }, BlackSmoke],
        IsLooping = true,
    }));

    /// <summary>Single flames with gaps between them. Each burns at one place for about a second, on glowing ground.</summary>
    /// <param name="middle">Centre on the ground, relative to the object.</param>
    /// <param name="radius">Radius of the burning area.</param>
    /// <param name="count">Number of flames at a time.</param>
    /// <param name="size">Half of the height of a large flame.</param>
    internal static Emitter OnGround(Vector3 middle, float radius, float count, float size) => new()
    {
        Burst = (int)count, Rate = count * 0.8f, Disc = radius, Offset = middle.WithY(0.1f), IsFlat = true, Life = (0.9f, 1.6f), Size = (size * 0.7f, size * 1.1f), FadeIn = 0.2f,
        Layer = SpriteLayer.Ground, Additive = 1, Intensity = 1.3f, Bright = Color.Rgb(0xFF7A1E), EndBright = Color.Rgb(0xE03A08, 0),
        Wake = new Emitter
        {
            Rate = 8, Disc = size * 0.2f, Offset = new(0, size * 0.55f, 0), Direction = Vector3.UnitY, Speed = (1, 3), Life = (0.3f, 0.55f), Size = (size * 0.45f, size), EndSize = (size * 0.3f, size * 0.6f),
            Angle = (-0.2f, 0.2f), FadeIn = 0.25f, Shape = SpriteShape.Flames, Layer = SpriteLayer.Fire, Additive = 0.3f, Intensity = 2.4f, EndIntensity = 1.2f,
            Bright = Color.Rgb(0xFFC850), EndBright = Color.Rgb(0xFF5A10, 0), Dark = Color.Rgb(0xE84A10),
        },
    };

    private static Emitter BlackSmoke => new()
    {
        Rate = 9, Radius = 0.8f, Direction = new(0.4f, 0.9f, 0.15f), Scatter = 0.15f, Speed = (3.5f, 5), Life = (1.8f, 2.8f), Size = 1, EndSize = (3.4f, 4.8f),
        Angle = (-0.5f, 0.5f), Spin = 0.2f, FadeIn = 0.15f, Shape = SpriteShape.SmokeA,
        Bright = Color.Rgb(0x4C4450, 0.8f), EndBright = Color.Rgb(0x5C5460, 0), Dark = Color.Rgb(0x181420), EndDark = Color.Rgb(0x2A2430),
    };

    private static Emitter Tongues => new()
    {
        Rate = 30, Radius = 0.65f, Direction = Vector3.UnitY, Speed = (2.5f, 5), Life = (0.3f, 0.55f), Size = (0.6f, 1), EndSize = 0.3f,
        Angle = (-0.3f, 0.3f), FadeIn = 0.2f, Shape = SpriteShape.Tongue, Layer = SpriteLayer.Fire, Additive = 0.35f, Intensity = 2.2f, EndIntensity = 1.2f,
        Bright = Color.Rgb(0xFFD060, 0.8f), EndBright = Color.Rgb(0xFF7A2A, 0.1f), Dark = Color.Rgb(0xF05A18), EndDark = Color.Rgb(0xB8321E),
    };

    private static Emitter Soot => new()
    {
        Rate = 14, Radius = 0.65f, Offset = new(0, 1.1f, 0), Direction = new(0.35f, 0.9f, 0.1f), Speed = (3, 5), Drag = 0.5f, Life = (0.8f, 1.5f), Size = 0.45f, EndSize = 1.5f,
        Angle = (-0.5f, 0.5f), FadeIn = 0.15f, Shape = SpriteShape.SmokeB,
        Bright = Color.Rgb(0x7A6878, 0.6f), EndBright = Color.Rgb(0x8A7C90, 0), Dark = Color.Rgb(0x352838), EndDark = Color.Rgb(0x4A3E52),
    };
}
