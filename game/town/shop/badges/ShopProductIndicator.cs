/// <summary>Badge that is visible while the player can pay for the next level of an item.</summary>
public sealed class ShopProductIndicator : ShopIndicatorBase
{
    public ShopItem? Item { get; set; }

    /// <summary>Further items that the badge watches.</summary>
    public List<ShopItem> AnyOf { get; } = [];

    /// <summary>Sets the items to watch. For instances created at run time.</summary>
    public void Watch(ShopItem item, params ReadOnlySpan<ShopItem> anyOf)
    {
        Item = item;
        AnyOf.AddRange(anyOf);
        UpdateGuid();
        UpdateVisibility();
    }

    protected override bool ShouldShow() => CanUpgrade(Item) || AnyOf.Exists(CanUpgrade);

    /// <summary>Returns whether an item can be upgraded. An exception is logged and returns false.</summary>
    private static bool CanUpgrade(ShopItem? item)
    {
        bool result = false;
        if (item is not null)
            Game.Current.Log.Guard(nameof(ShopProductIndicator), () => result = item.CanUpgrade());
        return result;
    }
}
