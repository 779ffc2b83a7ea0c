/// <summary>Badges over the empty slots of the base in the town.</summary>
public static class SlotBadges
{
    private const float Height = 5, UnitsPerPixel = 0.039f, Overview = 34;

    internal static BoxStyle Plate { get; } = new(Color.Rgb(0x6CF295), Color.Rgb(0x2FB55C), 99)
    {
        BorderColor = Color.White, BorderWidth = 4, ShadowColor = Color.Rgb(0x02060E, 0.6f), ShadowBlur = 12, ShadowDrop = 4,
    };

    /// <summary>Visible while a new turret can be bought for the slot.</summary>
    public static Template Turret => Template.Of("slot-badge/turret", o => Build(o, new EmptySlotShopIndicator_Weapons()));

    /// <summary>Visible while a new extension can be bought for the slot.</summary>
    public static Template Extension => Template.Of("slot-badge/extension", o => Build(o, new EmptySlotShopIndicator_BaseExtensions()));

    private static void Build(SceneObject o, Component items)
    {
        SceneObject sign = AddSign(o, Icons.Plus, Height).Hidden();
        o.Add(new EmptySlotShopIndicator { Sign = sign });
        o.Add(items);
    }

    /// <summary>Adds a round icon that moves up and down and faces the player.</summary>
    /// <param name="o">Parent of the sign.</param>
    /// <param name="icon">White icon.</param>
    /// <param name="height">Height above the parent, in units.</param>
    /// <param name="column">Number of signs to the left of this one.</param>
    /// <param name="plate">Null: green.</param>
    internal static SceneObject AddSign(SceneObject o, Icon icon, float height, int column = 0, BoxStyle? plate = null) => o.AddChild("Sign", child =>
    {
        child.Transform.LocalPosition = new Vector3(0, height, 0);
        child.Transform.LocalScale = new Vector3(UnitsPerPixel);
        child.Sized(80, 80);
        child.Add(new SteadySize { Scale = UnitsPerPixel, Overview = Overview });
        child.Add(new Canvas { IsInWorld = true });
        Image sign = child.Panel(plate ?? Plate).At(Side.Middle, 80 * column, 0, 72, 72);
        sign.Picture(icon).Fill(12, 12, 12, 12);
        sign.Object.Add(new BounceAnimation());
    });
}
