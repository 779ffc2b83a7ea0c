/// <summary>Active skill.</summary>
public sealed class ShopSkill : ShopItemBase<Orvane.Duskmere.Storages.Skill>, IUpgradeValuesProvider, IShopDataRichStats
{
    /// <summary>True: the mana cost is absolute. False: it is a percentage of the max mana.</summary>
    public bool FlatManaCost { get; init; }

    public float BaseManaCost { get; init; }
    public float ManaCostGrowth { get; init; }
    public float BaseCooldown { get; init; }
    public IReadOnlyList<FloatUpgrade> Upgrades { get; init; } = [];
    public SkillCastType CastType { get; init; }

    protected override EquipableItemsContainer<Orvane.Duskmere.Storages.Skill> InventoryItemsContainer => Storage.Inventory.Skills;

    public float SkillManaCost(int level)
    {
        float cost = BaseManaCost + (ManaCostGrowth * ItemUpgradesProviderExtensions.ClampLevel(level, MaxUpgradeLevel));
        return FlatManaCost ? MathF.Round(cost) : cost;
    }

    public IReadOnlyDictionary<string, ComputedItemUpgradeValue> GetUpgradedProperties(int upgrade) => this.ComputeUpgrades(upgrade);

    public string SkillDescription(int level) => GetDescrition(level);

    public override bool TryBuy()
    {
        if (!base.TryBuy())
            return false;
        AnalyticsEvents.Shop.buy_skill_1st();
        return true;
    }

    public override bool TryUpgrade()
    {
        if (!base.TryUpgrade())
            return false;
        AnalyticsEvents.Shop.upgrade_skill_1st();
        return true;
    }

    /// <summary>Returns the stats of a level. The mana cost is always that of the current level.</summary>
    public IReadOnlyDictionary<StatType, Stat> GetRichStats(int level, bool boostable = false)
    {
        return new[]
        {
            new Stat(StatType.Cooldown, BaseCooldown),
            new Stat(StatType.Mana, ManaCost(CurrentLevel), ManaCost(CurrentLevel + 1), nextColor: ItemUpgradesProviderExtensions.CostColor),
        }.ByType();

        ItemUpgradeValue ManaCost(int at) => new(SkillManaCost(at), FlatManaCost ? UpgradeValueType.Flat : UpgradeValueType.Percentage);
    }

    protected override string GetDescritionInternal(int level) => this.FormatDescription(level, ShopData.Description);
}
