/// <summary>Part of another item. Cannot be bought or upgraded separately.</summary>
public sealed class ShopUpgrade : ShopItem
{
    public Template? ItemPrefab { get; init; }
    public IReadOnlyList<Template> UpgradePrefabs { get; init; } = [];

    public override bool CanUpgrade() => false;
}
