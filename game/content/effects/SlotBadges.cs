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
    internal static SceneObject AddSign(SceneObject o, Icon icon, float height) => o.AddChild("Sign", child =>
    {
        child.Transform.LocalPosition = new Vector3(0, height, 0);
        child.Transform.LocalScale = new Vector3(UnitsPerPixel);
        child.Sized(80, 80);
        child.Add(new SteadySize { Scale = UnitsPerPixel, Overview = Overview });
        child.Add(new Canvas { IsInWorld = true });
        Image plate = child.Panel(Plate).At(Side.Middle, 0, 0, 72, 72);
        plate.Picture(icon).Fill(12, 12, 12, 12);
        plate.Object.Add(new BounceAnimation());
    });
}
