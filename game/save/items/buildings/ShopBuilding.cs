/// <summary>A building of the town.</summary>
public abstract class ShopBuilding : ShopItemBase<Building>, IShopDataRichStats
{
    public override string TypeDisplayString => "Building";

    public int buildingID => Id;
    public string buildingDescription => ShopData.Description;

    /// <summary>-1 if the building has none.</summary>
    public double maxLevel => MaxUpgradeLevel ?? -1;

    protected override EquipableItemsContainer<Building> InventoryItemsContainer => Storage.Inventory.Buildings;

    /// <summary>A building that stands in the town counts as bought, whatever the save says.</summary>
    public override bool IsBought()
    {
        if (IsEquipped())
            Record.IsBought.Value = true;
        return base.IsBought();
    }

    public override bool TryUpgrade()
    {
        if (!base.TryUpgrade())
            return false;
        AnalyticsEvents.Shop.upgrade_building_1st();
        return true;
    }

    public abstract string BuildingDescription(int level);

    public override string GetDescrition(int currentLevel) => BuildingDescription(currentLevel);

    public IReadOnlyDictionary<StatType, Stat> GetRichStats(int level, bool boostable = false) => GetRichStatsInternal(level, boostable).ByType();

    protected virtual IEnumerable<Stat> GetRichStatsInternal(int level, bool boostable) => [];

    /// <summary>The level that a building works at: the first one as long as it is not built.</summary>
    protected int ClampLevel(int level) => ItemUpgradesProviderExtensions.ClampLevel(level, MaxUpgradeLevel);
}
