/// <summary>Ground and light of the Moon.</summary>
public static class MoonGround
{
    private static readonly LightingPreset s_lowSun = new()
    {
        SunDirection = Vector3.Normalize(new(-0.66f, 0.68f, 0.05f)),
        Sun = new(1.9f, 1.72f, 1.48f),
        Sky = new(0.28f, 0.32f, 0.52f),
        Bounce = new(0.24f, 0.22f, 0.26f),
        Rim = new(0.30f, 0.36f, 0.56f),
        LeftTone = new(1, 1, 1.02f),
        RightTone = new(1.05f, 1, 0.95f),
        Clouds = 0.16f,
        Exposure = 0.98f,
        Bloom = 0.7f,
        Vignette = 0.34f,
    };

    public static Ground Create() => new()
    {
        Size = new Vector2(980, 480),
        Surface = new Surface
        {
            Deep = Color.Rgb(0x46456A), Rock = Color.Rgb(0x5A587A), Dust = Color.Rgb(0x75708C), Pale = Color.Rgb(0x958CA0), GrowthAmount = 0, Lighting = s_lowSun,
        },
        Craters =
        [
            new(-60, 45, 24, 9), new(-195, -25, 20, 8), new(-215, 60, 30, 10), new(-45, -105, 15, 6), new(40, 20, 22, 9), new(60, -75, 26, 9),
            new(-170, -125, 14, 5), new(-100, -30, 11, 4), new(-120, 85, 17, 6), new(10, 100, 20, 8),
        ],
    };
}
