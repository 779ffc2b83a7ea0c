/// <summary>Ground and light of the town: roads to each building, meadows and a pond.</summary>
public static class TownGround
{
    private const float PlaceRadius = 8.4f, Path = 1.1f, Road = 1.5f;

    public static readonly Vector4 Ring = new(0, 0, 17.5f, 12.3f), Pond = new(54, 4, 7.5f, 8);

    public static IReadOnlyList<Way> Ways { get; } =
    [
        new(new(0, 12.5f), new(0, 22), Path), new(new(0, -12.5f), new(0, -22), Path),
        new(new(-17.5f, 0), new(-30, 0), Path), new(new(17.5f, 0), new(30, 0), Path),
        new(new(-14, 9.5f), new(-30, 22), Path), new(new(14, 9.5f), new(30, 22), Path),
        new(new(14, -9.5f), new(30, -22), Path), new(new(-14, -9.5f), new(-30, -22), Path),
        // roads to the base
        new(new(-14, -9), new(-28, -11.5f), Road), new(new(-28, -11.5f), new(-42, -10.5f), Road),
        new(new(-42, -10.5f), new(-54, -14.5f), Road), new(new(-54, -14.5f), new(-80, -30), Road),
        // paths to the houses and the pier
        new(new(-30, 0), new(-47, 7), 0.8f), new(new(-47, 7), new(-53, 24), 0.8f), new(new(30, 0), new(45, 3.8f), 0.9f),
    ];

    private static readonly LightingPreset s_lateMorning = new()
    {
        SunDirection = Vector3.Normalize(new(-0.66f, 0.66f, -0.26f)),
        Sun = new(2.25f, 1.74f, 1.12f),
        Sky = new(0.42f, 0.46f, 0.68f),
        Bounce = new(0.42f, 0.32f, 0.24f),
        Rim = new(0.50f, 0.46f, 0.44f),
        LeftTone = new(1.12f, 1.03f, 0.92f),
        RightTone = new(0.96f, 0.98f, 1.02f),
        Clouds = 0.22f,
        Exposure = 0.98f,
        Bloom = 0.6f,
        Vignette = 0.2f,
    };

    public static HomeGround Create() => new()
    {
        Places = [.. Enumerable.Range(0, TownLayout.Slots).Select(TownLayout.SlotPosition).Select(position => new Vector3(position.X, position.Z, PlaceRadius))],
        Ways = Ways,
        Ring = Ring,
        Green = new Vector4(0, -2, 74, 48),
        Pond = Pond,
        FreeCorner = TownFreeSpace.FreeCorner,
        Lighting = s_lateMorning,
    };
}
