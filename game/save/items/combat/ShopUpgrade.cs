/// <summary>A part for another item. It is neither bought nor upgraded by itself.</summary>
public sealed class ShopUpgrade : ShopItem
{
    public Template? ItemPrefab { get; init; }
    public IReadOnlyList<Template> UpgradePrefabs { get; init; } = [];

    public override bool CanUpgrade() => false;
}
