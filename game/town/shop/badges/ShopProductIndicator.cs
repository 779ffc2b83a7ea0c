/// <summary>Badge that shows while the player can pay the next level of an item.</summary>
public sealed class ShopProductIndicator : ShopIndicatorBase
{
    public ShopItem? Item { get; set; }

    /// <summary>Further items that the badge watches.</summary>
    public List<ShopItem> AnyOf { get; } = [];

    /// <summary>Chooses the items of a copy that was just created.</summary>
    public void Watch(ShopItem item, params ReadOnlySpan<ShopItem> anyOf)
    {
        Item = item;
        AnyOf.AddRange(anyOf);
        UpdateGuid();
        UpdateVisibility();
    }

    protected override bool ShouldShow() => CanUpgrade(Item) || AnyOf.Exists(CanUpgrade);

    /// <summary>An item that fails is logged and does not count.</summary>
    private static bool CanUpgrade(ShopItem? item)
    {
        bool result = false;
        if (item is not null)
            Game.Current.Log.Guard(nameof(ShopProductIndicator), () => result = item.CanUpgrade());
        return result;
    }
}
