/// <summary>Effects of buildings that have been built or upgraded: a wave on the ground and rising sparks.</summary>
public static class LevelUps
{
    private static readonly Color s_green = Color.Rgb(0xB0FF7A), s_gold = Color.Rgb(0xFFD23C), s_blue = Color.Rgb(0x8AE6FF);

    /// <summary>For levels below 10, below 15, and from 15.</summary>
    public static IReadOnlyList<Template> MainBuilding { get; } =
        [Rise("main-building-1", 9, 40, s_green), Rise("main-building-2", 10, 60, s_green), Rise("main-building-3", 11, 80, s_gold)];

    /// <summary>Effect around the main gun after its purchase.</summary>
    public static Template GunPurchased => Rise("gun-purchased", 4, 30, s_gold);

    /// <summary>Effect around the main gun after an upgrade.</summary>
    public static Template GunUpgraded => Rise("gun-upgraded", 4, 30, s_green);

    /// <summary>Effect around the main gun when it is equipped.</summary>
    public static Template GunEquipped => Rise("gun-equipped", 4, 20, s_blue);

    /// <summary>Effect of a turret slot after an upgrade of its turret's level.</summary>
    public static Template TurretLeveled => Rise("turret-leveled", 4.5f, 40, s_green);

    /// <summary>Effect of a turret slot after the purchase or an evolution of its turret.</summary>
    public static Template TurretUpgraded => Rise("turret-upgraded", 7, 120, s_gold, size: 1.4f);

    public static Template Built => Rise("built", 8, 60, s_blue);

    public static Template Upgraded => Rise("upgraded", 8, 45, s_green);

    /// <summary>Effect of a zone that has just become an outpost.</summary>
    public static Template Conquered => Rise("conquered", 30, 140, s_gold, size: 3);

    /// <param name="name">Part of the template's id.</param>
    /// <param name="radius">Radius of the building.</param>
    /// <param name="sparks">Number of sparks.</param>
    /// <param name="color">Colour of wave and sparks.</param>
    /// <param name="size">Size and speed of the sparks.</param>
    private static Template Rise(string name, float radius, int sparks, Color color, float size = 1) => Template.Of($"level-up/{name}", o => o.Add(new Particles
    {
        Emitters =
        [
            new Emitter
            {
                Burst = 1, Offset = new(0, 0.2f, 0), Life = 0.8f, Size = radius * 0.5f, EndSize = radius * 1.5f, IsFlat = true, FadeIn = 0.1f,
                Shape = SpriteShape.Ring, Layer = SpriteLayer.Ground, Additive = 1, Intensity = 0.9f, Bright = color.Fade(0.8f), EndBright = color.Fade(0), Dark = color,
            },
            new Emitter
            {
                Burst = sparks, Disc = radius, Direction = Vector3.UnitY, Scatter = 0.05f, Speed = (10 * size, 24 * size), Drag = 1.6f, Life = (0.7f, 1.5f), Size = (0.3f * size, 0.5f * size), EndSize = 0.1f * size,
                Stretch = 0.14f, Shape = SpriteShape.Glow, Layer = SpriteLayer.Fire, Additive = 1, Intensity = 5, Bright = color, EndBright = color.Fade(0), Dark = color,
            },
        ],
        Flash = new Flash(color, radius * 2, 1.2f, 0.5f),
        Duration = 0.1f,
        PlaysWhenShown = false,
    }));
}
