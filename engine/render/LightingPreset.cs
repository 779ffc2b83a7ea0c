namespace Engine.Render;

/// <summary>Light and colour grading of a place and time of day. Light colours are linear: 1 is white paper.</summary>
public sealed record LightingPreset
{
    /// <summary>Direction towards the sun, for a scene without a <see cref="Light"/>.</summary>
    public Vector3 SunDirection { get; init; } = Vector3.Normalize(new(-0.42f, 0.92f, 0.12f));

    public Vector3 Sun { get; init; } = new(1.78f, 1.46f, 1.12f);
    public Vector3 Sky { get; init; } = new(0.30f, 0.36f, 0.58f);

    /// <summary>Light reflected by the ground.</summary>
    public Vector3 Bounce { get; init; } = new(0.22f, 0.16f, 0.20f);

    /// <summary>Light along the outlines of objects.</summary>
    public Vector3 Rim { get; init; } = new(0.36f, 0.46f, 0.78f);

    /// <summary>Colour factor at the left edge of the picture, the enemies' side, which is warmer than the right.</summary>
    public Vector3 LeftTone { get; init; } = new(1.08f, 1, 0.90f);
    public Vector3 RightTone { get; init; } = new(0.94f, 1, 1.08f);

    /// <summary>Darkness of the cloud shadows, from 0 to 1.</summary>
    public float Clouds { get; init; } = 0.42f;

    /// <summary>Movement of the clouds in units per second.</summary>
    public Vector2 Wind { get; init; } = new(-1.1f, 0.4f);

    public float Exposure { get; init; } = 1.06f;
    public float Bloom { get; init; } = 0.75f;
    public float Vignette { get; init; } = 0.50f;

    /// <summary>Interpolates between two presets.</summary>
    public static LightingPreset Mix(LightingPreset from, LightingPreset to, float amount) => new()
    {
        SunDirection = Vector3.Normalize(Vector3.Lerp(from.SunDirection, to.SunDirection, amount)),
        Sun = Vector3.Lerp(from.Sun, to.Sun, amount),
        Sky = Vector3.Lerp(from.Sky, to.Sky, amount),
        Bounce = Vector3.Lerp(from.Bounce, to.Bounce, amount),
        Rim = Vector3.Lerp(from.Rim, to.Rim, amount),
        LeftTone = Vector3.Lerp(from.LeftTone, to.LeftTone, amount),
        RightTone = Vector3.Lerp(from.RightTone, to.RightTone, amount),
        Clouds = float.Lerp(from.Clouds, to.Clouds, amount),
        Wind = from.Wind,       // a change of the wind would make the clouds jump
        Exposure = float.Lerp(from.Exposure, to.Exposure, amount),
        Bloom = float.Lerp(from.Bloom, to.Bloom, amount),
        Vignette = float.Lerp(from.Vignette, to.Vignette, amount),
    };
}
