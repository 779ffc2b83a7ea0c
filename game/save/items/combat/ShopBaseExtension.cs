/// <summary>Extension of the base.</summary>
public sealed class ShopBaseExtension : ShopItemBase<Orvane.Duskmere.Storages.BaseExtension>, IUpgradeValuesProvider<CustomStatData>, IShopDataRichStats
{
    public IReadOnlyList<FloatUpgrade<CustomStatData>> Upgrades { get; init; } = [];

    protected override EquipableItemsContainer<Orvane.Duskmere.Storages.BaseExtension> InventoryItemsContainer => Storage.Inventory.BaseExtensions;

    public IReadOnlyDictionary<StatType, Stat> GetRichStats(int level, bool boostable = false) => this.ComputeRichStats(level, boostable);

    protected override string GetDescritionInternal(int level) => this.FormatDescription(level, ShopData.Description);
}
