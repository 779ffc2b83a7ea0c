/// <summary>Building of the town.</summary>
public abstract class ShopBuilding : ShopItemBase<Building>, IShopDataRichStats
{
    public override string TypeDisplayString => "Building";

    public int buildingID => Id;
    public string buildingDescription => ShopData.Description;

    /// <summary>Max level. -1: no limit.</summary>
    public double maxLevel => MaxUpgradeLevel ?? -1;

    protected override EquipableItemsContainer<Building> InventoryItemsContainer => Storage.Inventory.Buildings;

    /// <summary>Returns whether the building is owned. A building that is placed in the town counts as owned, whatever its entry in the save.</summary>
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

    public IReadOnlyDictionary<StatType, Stat> GetRichStats(int level, bool boostable = false) => GetRichStatsInternal(level, boostable).ByType();

    protected override string GetDescritionInternal(int level) => BuildingDescription(level);

    protected virtual IEnumerable<Stat> GetRichStatsInternal(int level, bool boostable) => [];

    /// <summary>Returns the effective level, which is 1 for a building that is not built.</summary>
    protected int ClampLevel(int level) => ItemUpgradesProviderExtensions.ClampLevel(level, MaxUpgradeLevel);
}
