/// <summary>Effects on units: frost, poison, and dust below their feet.</summary>
public static class UnitEffects
{
    public static Stain Puddle => new((0.5f, 2.1f), Color.Rgb(0x46242E, 0.42f), Color.Rgb(0x2C1A24), SpriteShape.PoolA, SpriteShape.PoolB, SpriteShape.PoolC, SpriteShape.SplatA);

    public static Stain Acid => new((1, 2.3f), Color.Rgb(0x4C6434, 0.4f), Color.Rgb(0x2E422A), SpriteShape.SplatA, SpriteShape.SplatB);

    /// <summary>Ice and frost of a frozen unit.</summary>
    public static Template Frozen => Template.Of("effect/frozen", o =>
    {
        o.Add(new Particles { Emitters = [Mist, Glitter], IsLooping = true });
        o.AddChild("Ice", ice =>
        {
            ice.Add(new MeshModel { Mesh = Scenery.Ice });
            ice.Add(new IceCrust { Height = GroundPlane.Height });
        });
    });

    /// <summary>Rising bubbles and falling drops on a poisoned unit.</summary>
    public static Template Poison => Template.Of("effect/poisoned", o => o.Add(new Particles { Emitters = [Fumes, Bubbles], IsLooping = true }));

    /// <summary>Dust behind a running unit.</summary>
    public static Template Dust => Template.Of("effect/dust", o => o.Add(new Particles
    {
        Emitters =
        [
            new Emitter
            {
                RatePerUnit = 0.6f, Offset = new(0, 0.4f, -0.8f), Radius = 0.5f, Direction = new(0, 0.5f, -0.85f), Speed = 1.7f, Drag = 1, Life = (0.6f, 1.1f), Size = 0.45f, EndSize = (1.2f, 1.9f),
                Angle = (-3, 3), FadeIn = 0.1f, Shape = SpriteShape.Mist,
            }.InGroundColor(0.7f),
        ],
        IsLooping = true,
    }));

    /// <summary>Earth and dust around a unit that comes out of the ground.</summary>
    public static Template Earth => Template.Of("effect/earth", o => o.Add(new Particles
    {
        Emitters =
        [
            Blasts.Earth,
            new Emitter
            {
                Burst = 14, Offset = new(0, 0.6f, 0), Radius = 1.5f, StaysAbove = true, Speed = (5, 12), Drag = 2.6f, Life = (0.8f, 1.6f), Size = (1, 1.6f), EndSize = (2.4f, 3.8f),
                Angle = (-0.5f, 0.5f), Spin = (-0.4f, 0.4f), Shape = SpriteShape.SmokeB,
            }.InGroundColor(0.8f),
        ],
        Duration = 0.1f,
    }));

    private static Emitter Fumes => new()
    {
        Rate = 6, Radius = 1.3f, Direction = Vector3.UnitY, Scatter = 0.3f, Speed = (0.6f, 1.8f), Life = (0.8f, 1.4f), Size = 0.7f, EndSize = (1.5f, 2.1f), FadeIn = 0.25f,
        Shape = SpriteShape.Mist, Additive = 0.2f, Intensity = 1.2f, EndIntensity = 1,
        Bright = Color.Rgb(0xB8F04A, 0.35f), EndBright = Color.Rgb(0x86C83A, 0), Dark = Color.Rgb(0x4E8A2A),
    };

    private static Emitter Bubbles => new()
    {
        Rate = 7, Radius = 1.2f, Offset = new(0, 0.8f, 0), Direction = Vector3.UnitY, Scatter = 0.2f, Speed = (2, 4), Life = (0.5f, 0.9f), Size = (0.22f, 0.42f), EndSize = (0.4f, 0.65f), FadeIn = 0.15f,
        Shape = SpriteShape.Bubble, Layer = SpriteLayer.Spark, Intensity = 1.5f, EndIntensity = 1.5f,
        Bright = Color.Rgb(0xD6FF70), EndBright = Color.Rgb(0xC8FF60, 0.7f), Dark = Color.Rgb(0x5AA02A),
    };

    private static Emitter Mist => new()
    {
        Rate = 9, Radius = 1.3f, Speed = (0, 0.7f), Life = (0.8f, 1.6f), Size = 0.65f, EndSize = 1.7f, FadeIn = 0.3f, Shape = SpriteShape.Mist, Additive = 0.3f, Intensity = 1.1f, EndIntensity = 1,
        Bright = Color.Rgb(0xD8F4FF, 0.3f), EndBright = Color.Rgb(0xA8DCFF, 0), Dark = Color.Rgb(0x8AC0E8),
    };

    private static Emitter Glitter => new()
    {
        Rate = 5, Radius = 1.6f, Direction = Vector3.UnitY, Speed = 0.6f, Life = 0.5f, Size = 0.16f, EndSize = 0.05f, Shape = SpriteShape.Flash, Layer = SpriteLayer.Spark, Additive = 1,
        Intensity = 3, EndIntensity = 1, Bright = Color.Rgb(0xE8FCFF), EndBright = Color.Rgb(0xA8E8FF, 0), Dark = Color.Rgb(0x88D0FF),
    };
}
