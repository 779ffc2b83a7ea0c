/// <summary>Trails of projectiles.</summary>
public static class Trails
{
    public static Template Blue => Ribbon("blue", 0x4090FF, 0.42f, 0.11f);

    public static Template Deep => Ribbon("deep", 0x3060FF, 0.34f, 0.16f);

    public static Template Pale => Ribbon("pale", 0x80D8FF, 0.3f, 0.08f);

    public static Template Tail => Ribbon("tail", 0x4878FF, 0.95f, 0.07f);

    public static Template Wide => Ribbon("wide", 0x50A0FF, 1.5f, 0.16f);

    public static Template Cyan => Ribbon("cyan", 0x40D8FF, 0.7f, 0.1f);

    /// <summary>Sparks that stay in the air for a moment.</summary>
    public static Template Sparks => Template.Of("trail/sparks", o => o.Add(new Particles
    {
        Emitters =
        [
            new Emitter
            {
                RatePerUnit = 0.45f, Radius = 0.15f, Speed = (0.5f, 2), Gravity = 4, Life = (0.15f, 0.4f), Size = (0.1f, 0.2f), EndSize = 0.04f,
                Layer = SpriteLayer.Spark, Additive = 1, Intensity = 3, EndIntensity = 1, Bright = Color.Rgb(0xF0F8FF), EndBright = Color.Rgb(0x80B8FF, 0), Dark = Color.Rgb(0x4090FF),
            },
        ],
        IsLooping = true,
    }));

    public static Template Smoke => Template.Of("trail/smoke", o => o.Add(new Particles
    {
        Emitters =
        [
            new Emitter
            {
                RatePerUnit = 0.35f, Speed = (0, 0.5f), Life = (0.25f, 0.5f), Size = 0.22f, EndSize = (0.5f, 0.8f), FadeIn = 0.1f, Shape = SpriteShape.SmokeA,
                Bright = Color.Rgb(0xE0D4CC, 0.35f), EndBright = Color.Rgb(0xB0A8B4, 0), Dark = Color.Rgb(0x8A7C84),
            },
        ],
        IsLooping = true,
    }));

    private static Template Ribbon(string name, uint color, float width, float life) => Template.Of($"trail/{name}", o => o.Add(new Trail
    {
        Brush = new Brush { Shape = SpriteShape.Beam, Bright = Color.Rgb(color, 0.5f), Dark = Color.Rgb(color), Intensity = 1.6f },
        Width = width,
        Life = life,
    }));
}
