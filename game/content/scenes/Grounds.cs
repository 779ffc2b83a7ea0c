/// <summary>What battles are fought on. The player chooses one.</summary>
/// <remarks>Each is darker and duller than any enemy, and has none of their orange. The light makes far more of a colour than its value says.</remarks>
public static class Grounds
{
    public static IReadOnlyList<(string Name, Template Ground)> Choices => [("Violet dust", VioletDust), ("Red rock", RedRock), ("Snow", Snow)];

    public static Template VioletDust => Battlefield("ground/violet-dust", new Surface { Dust = Color.Rgb(0x585069), Pale = Color.Rgb(0x6C6378) });

    public static Template RedRock => Battlefield("ground/red-rock", new Surface
    {
        Deep = Color.Rgb(0x33262E), Rock = Color.Rgb(0x483337), Dust = Color.Rgb(0x524343), Pale = Color.Rgb(0x665955),
        Growth = Color.Rgb(0x34483E), GrowthAmount = 0.7f, DustAmount = 0.4f, RockAmount = 0.7f,
        Lighting = new LightingPreset
        {
            Sun = new(1.76f, 1.48f, 1.20f), Sky = new(0.34f, 0.35f, 0.50f), Bounce = new(0.26f, 0.16f, 0.14f), Rim = new(0.52f, 0.42f, 0.60f),
            LeftTone = new(1.03f, 1, 0.96f), RightTone = new(0.96f, 1, 1.05f),
        },
    });

    public static Template Snow => Battlefield("ground/snow", new Surface
    {
        Deep = Color.Rgb(0x2E3644), Rock = Color.Rgb(0x424A58), Dust = Color.Rgb(0x5A626E), Pale = Color.Rgb(0x6C747E),
        Growth = Color.Rgb(0x2A586C), GrowthAmount = 0.8f, DustAmount = 0.6f, RockAmount = 0.4f,
        Lighting = new LightingPreset
        {
            Sun = new(1.62f, 1.46f, 1.24f), Sky = new(0.32f, 0.42f, 0.62f), Bounce = new(0.24f, 0.27f, 0.34f), Rim = new(0.42f, 0.52f, 0.74f),
            Clouds = 0.34f, LeftTone = new(1.05f, 1, 0.94f), RightTone = new(0.95f, 1, 1.06f),
        },
    });

    private static Crater[] Craters =>
    [
        new(-22, 32, 4.6f, 1.9f), new(20, -22, 6.2f, 2.3f), new(-47, -30, 7.5f, 2.6f), new(-52, 24, 3.6f, 1.4f), new(3, 3, 2.6f, 1.1f),
        new(-12, -34, 3.2f, 1.4f), new(52, -16, 4.2f, 1.7f), new(12, 30, 3, 1.2f), new(-34, 3, 2.2f, 1), new(56, 36, 4, 1.5f),
    ];

    /// <summary>The ways that the enemies take: from the left, from above and from below, all to the base.</summary>
    private static Vector4[] Roads => [new(-75, -4, 25, 12), new(-42, 50, 20, 20), new(-38, -55, 24, 4)];

    private static Template Battlefield(string id, Surface surface) => Template.Of(id, o =>
    {
        o.Transform.Position = new Vector3(0, GroundPlane.Height, 0);
        o.Add(new Ground { Surface = surface, Craters = Craters, Roads = Roads });
    });
}
