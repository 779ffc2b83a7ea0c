/// <summary>
/// Adds an item template, null unless set, and a list of upgrade templates to the common item.
/// </summary>
public sealed class ShopUpgrade : ShopItem
{
    public Template? ItemPrefab { get; init; }
    public IReadOnlyList<Template> UpgradePrefabs { get; init; } = [];
}
