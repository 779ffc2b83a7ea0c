public sealed class ShopBaseExtension : ShopItem
{
    public IReadOnlyList<FloatUpgrade<CustomStatData>> Upgrades { get; init; } = [];
}
