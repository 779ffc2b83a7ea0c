/// <summary>Grounds of the battles, of which the player can choose one.</summary>
/// <remarks>Each is darker and less colourful than any enemy, and contains none of their orange. The lighting makes colours much brighter than their values.</remarks>
public static class Grounds
{
    public static IReadOnlyList<(string Name, Template Ground)> Choices => [("Violet dust", VioletDust), ("Red rock", RedRock), ("Snow", Snow)];

    public static Template VioletDust => Battlefield("ground/violet-dust", BattleScenery.Wilderness, new Surface { Dust = Color.Rgb(0x585069), Pale = Color.Rgb(0x6C6378) },
        new(-22, 32, 4.6f, 1.9f), new(20, -22, 6.2f, 2.3f), new(-47, -30, 7.5f, 2.6f), new(-52, 24, 3.6f, 1.4f), new(3, 3, 2.6f, 1.1f),
        new(-12, -34, 3.2f, 1.4f), new(52, -16, 4.2f, 1.7f), new(12, 30, 3, 1.2f), new(-34, 3, 2.2f, 1), new(56, 36, 4, 1.5f));

    public static Template RedRock => Battlefield("ground/red-rock", BattleScenery.Badlands, new Surface
    {
        Seed = 11, Deep = Color.Rgb(0x261F28), Rock = Color.Rgb(0x422E2E), Dust = Color.Rgb(0x503C38), Pale = Color.Rgb(0x604C44),
        Growth = Color.Rgb(0x34483E), GrowthAmount = 0.5f, DustAmount = 0.3f, RockAmount = 0.95f,
        Lighting = new LightingPreset
        {
            Sun = new(1.70f, 1.50f, 1.28f), Sky = new(0.34f, 0.37f, 0.52f), Bounce = new(0.24f, 0.18f, 0.17f), Rim = new(0.52f, 0.42f, 0.60f),
            LeftTone = new(1.03f, 1, 0.96f), RightTone = new(0.96f, 1, 1.05f),
        },
    },
        new(-4, -14, 10, 2.2f), new(-46, 14, 3, 1.2f), new(30, -34, 5, 2), new(-18, 24, 2.4f, 1), new(-55, -24, 4.4f, 1.6f));

    public static Template Snow => Battlefield("ground/snow", BattleScenery.IceField, new Surface
    {
        Seed = 29, Deep = Color.Rgb(0x34465C), Rock = Color.Rgb(0x4C6078), Dust = Color.Rgb(0x8494A6), Pale = Color.Rgb(0xA4B0BE),
        Growth = Color.Rgb(0x2E7FA0), GrowthAmount = 1, DustAmount = 0.62f, RockAmount = 0.35f,
        Lighting = new LightingPreset
        {
            Sun = new(1.62f, 1.46f, 1.24f), Sky = new(0.32f, 0.42f, 0.62f), Bounce = new(0.24f, 0.27f, 0.34f), Rim = new(0.42f, 0.52f, 0.74f),
            Clouds = 0.34f, LeftTone = new(1.05f, 1, 0.94f), RightTone = new(0.95f, 1, 1.06f),
        },
    },
        new(-38, 16, 5.5f, 1.2f), new(2, -26, 4, 1), new(38, -20, 6.5f, 1.5f), new(-20, -8, 2.4f, 0.7f));

    /// <summary>Paths of the enemies: from the left, from the top and from the bottom to the base.</summary>
    private static Vector4[] Roads => [new(-75, -4, 25, 12), new(-42, 50, 20, 20), new(-38, -55, 24, 4)];

    private static Template Battlefield(string id, Template scenery, Surface surface, params Crater[] craters) => Template.Of(id, o =>
    {
        o.Transform.Position = new Vector3(0, GroundPlane.Height, 0);
        o.Add(new Ground { Surface = surface, Craters = craters, Roads = Roads });
        o.Add(new MapScenery { Template = scenery });
    });
}
