/// <summary>Shared elements of shop tabs, stacked vertically.</summary>
public static class ShopTabParts
{
    private const int MaxCardsWithoutScrolling = 6;        // above a strip of slots, on a wide screen
    private const float SlotStripHeight = 174;

    /// <summary>Adds a row of equip slots.</summary>
    public static SlotsPanel SlotStrip(this SceneObject tab) => tab.Part("Slots", SlotsPanel.Build).Sized(height: SlotStripHeight).Get<SlotsPanel>()!;

    /// <summary>Adds a list of items. <see cref="FitTo"/> sets its height.</summary>
    public static MainGun_WeaponListPanel ItemList(this SceneObject tab) => tab.Part("List", MainGun_WeaponListPanel.Build).Hidden().Get<MainGun_WeaponListPanel>()!;

    /// <summary>Sets the height of a list to that of its cards. With many cards, the list fills the remaining space and scrolls.</summary>
    public static void FitTo(this MainGun_WeaponListPanel list, int cards)
    {
        bool scrolls = cards > MaxCardsWithoutScrolling;
        list.Sized(height: scrolls ? 0 : PanelWidgets.CardListHeight(cards), grow: scrolls ? 1 : 0);
    }

    /// <summary>Adds a panel for one item, as high as its content.</summary>
    /// <param name="tab">The tab.</param>
    /// <param name="showIcon">True: shows the item's picture. Not needed if the item is visible in the scene.</param>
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
