/// <summary>Panel that shows one item, with buttons to buy, upgrade, equip, boost and collect.</summary>
public sealed class ShopItemInfoUI : Component
{
    public event Action? WantsToClose;
    public event Action? FxPurchased { add { } remove { } }
    public event Action? FxUpgraded { add { } remove { } }
    public event Action? FxBoosted { add { } remove { } }

    public ShopItem? SelectedItem { get; private set; }

    /// <summary>Slot into which the item is equipped. Null: any slot.</summary>
    public int? SelectedSlot { get; set; }

    /// <summary>Builds the panel on an object, which <see cref="SetInfo"/> switches on.</summary>
    public static void Build(SceneObject o)
    {
        var info = new ShopItemInfoUI();
        o.TitleBar("", () => info.WantsToClose?.Invoke());
        o.Add(info);
    }

    /// <param name="item">The item to show.</param>
    /// <param name="setLockedLabel">Writes why the item is locked. Null: the one of the call before.</param>
    /// <param name="settings">Null: those of the call before.</param>
    public void SetInfo(ShopItem item, Action<Label, ShopItem>? setLockedLabel = null, InfoPanelSettings? settings = null)
    {
        SelectedItem = item;
        Object.SetActive(true);
    }
}
