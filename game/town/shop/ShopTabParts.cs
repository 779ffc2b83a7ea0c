/// <summary>Parts of a shop tab, which stand below each other.</summary>
public static class ShopTabParts
{
    private const float SlotStripHeight = 174;

    /// <summary>Adds a row of equip slots.</summary>
    public static SlotsPanel SlotStrip(this SceneObject tab) => tab.Part("Slots", SlotsPanel.Build).Sized(height: SlotStripHeight).Get<SlotsPanel>()!;

    /// <summary>Adds a list of items, which takes the space that is left.</summary>
    public static MainGun_WeaponListPanel ItemList(this SceneObject tab) => tab.Part("List", MainGun_WeaponListPanel.Build).Sized(grow: 1).Hidden().Get<MainGun_WeaponListPanel>()!;

    /// <summary>Adds a panel for one item. It is as high as its content.</summary>
    /// <param name="tab">The tab.</param>
    /// <param name="showIcon">Shows the item's picture. Leave it out if the item stands in the scene.</param>
    public static ShopItemInfoUI ItemInfo(this SceneObject tab, bool showIcon = false) =>
        tab.Part("Item", o => ItemInfoLayout.Build(o, showIcon)).Hidden().Get<ShopItemInfoUI>()!;

    /// <summary>Adds a panel.</summary>
    public static SceneObject Part(this SceneObject tab, string name, Action<SceneObject> build) => tab.AddChild(name, o =>
    {
        o.Add(new Area());
        o.Add(new Image { Box = Theme.Panel, CatchesPointer = true });
        build(o);
    });
}
