using static ShotKit;

/// <summary>Effects of troops.</summary>
public static class TroopEffects
{
    /// <summary>Green crosses and light above a healed troop.</summary>
    public static Template Healing => Template.Of("troop/healing", o =>
    {
        Particles particles = o.Add(new Particles
        {
            Emitters =
            [
                new Emitter
                {
                    Rate = 7, Radius = 1.3f, Offset = new(0, 1.4f, 0), Direction = Vector3.UnitY, Speed = (2.5f, 4), Life = (0.6f, 0.9f), Size = (0.3f, 0.45f), EndSize = 0.2f, FadeIn = 0.2f,
                    StaysWithObject = true, StaysAbove = true, Shape = SpriteShape.Flash, Layer = SpriteLayer.Spark, Additive = 0.9f, Intensity = 2.4f, EndIntensity = 1.4f,
                    Bright = Color.Rgb(0xC8FFD0), EndBright = Color.Rgb(0x60FF80, 0), Dark = Color.Rgb(0x30E060),
                },
                new Emitter
                {
                    Rate = 2.5f, Offset = new(0, 0.15f, 0), Life = 0.7f, Size = 0.8f, EndSize = 2.1f, IsFlat = true, FadeIn = 0.2f, StaysWithObject = true,
                    Shape = SpriteShape.Ring, Layer = SpriteLayer.Ground, Additive = 0.8f, Intensity = 1.5f,
                    Bright = Color.Rgb(0x5CF08A), EndBright = Color.Rgb(0x5CF08A, 0), Dark = Color.Rgb(0x5CF08A),
                },
            ],
            IsLooping = true,
            PlaysWhenShown = false,
        });
        o.Add(new AutoReturnPoolableParticles { particles = [particles] });
    });

    /// <summary>Flash of light and dust where a troop appears.</summary>
    public static Template Arrival => Moment("troop/arrival", new Flash(Color.Rgb(0x5AE8FF), 7, 1.6f, 0.3f),
        Shine(SpriteShape.Ring, 0xC8F8FF, 0x40B8FF, 0x40C8FF, 2.4f) with
        {
            Burst = 1, Offset = new(0, 0.15f, 0), Life = 0.5f, Size = 0.5f, EndSize = 3.4f, IsFlat = true, Layer = SpriteLayer.Ground,
        },
        Shine(SpriteShape.Spark, 0xD8FCFF, 0x40B8FF, 0x40C8FF, 3.5f) with
        {
            Burst = 14, Radius = 1.1f, Direction = Vector3.UnitY, Scatter = 0.12f, Speed = (8, 20), Drag = 2, Life = (0.3f, 0.6f), Size = 0.14f, EndSize = 0.05f, Stretch = 0.05f,
        },
        Puff(SpriteShape.SmokeB, 0xC8BCC8, 0xA898A8, 0x70627C, 0.6f) with
        {
            Burst = 8, Offset = new(0, 0.5f, 0), Ahead = 0.6f, Speed = (4, 8), Drag = 3, Life = (0.5f, 0.9f), Size = 0.6f, EndSize = (1.5f, 2.3f), Angle = (-0.5f, 0.5f), StaysAbove = true,
        });
}
