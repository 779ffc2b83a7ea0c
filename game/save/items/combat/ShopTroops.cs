/// <summary>Squad of troops.</summary>
public sealed class ShopTroops : ShopItemBase<Troop>, IUpgradeValuesProvider<CustomStatData>, IShopDataRichStats, IDamageDealer, IDefaultItemUpgradesProvider
{
    private const string CooldownName = "CooldownDuration", EnergyCostName = "EnergyCost", SquadSizeName = "SquadSize";
    private const float DefaultCooldown = 10;

    /// <summary>Template with an <see cref="AlliesGroup"/>.</summary>
    public Template? GroupPrefab { get; init; }

    /// <summary>Typical number of hits per second that one soldier lands in a crowd.</summary>
    public float HitsPerSoldier { get; init; }

    public IReadOnlyList<FloatUpgrade<CustomStatData>> Upgrades { get; init; } = [];

    /// <summary>Cooldown at the current level, in whole seconds.</summary>
    public float CooldownDuration => GetCooldown(this.ComputeUpgrades(CurrentLevel));

    public IReadOnlyDictionary<string, DefaultItemUpgradeValue> DefaultPropertiesUpgrades => new Dictionary<string, DefaultItemUpgradeValue>
    {
        [CooldownName] = DefaultCooldown,
        [EnergyCostName] = 1,
        [SquadSizeName] = 3,
    };

    protected override EquipableItemsContainer<Troop> InventoryItemsContainer => Storage.Inventory.Troops;

    public static float CurrentStat(IReadOnlyDictionary<string, ComputedItemUpgradeValue> upgrades, string name, float defaultValue = 0) =>
        upgrades.ValueOr(name, defaultValue);

    public static int GetCooldown(IReadOnlyDictionary<string, ComputedItemUpgradeValue> upgrades) => (int)CurrentStat(upgrades, CooldownName, DefaultCooldown);

    public static int GetSquadSize(IReadOnlyDictionary<string, ComputedItemUpgradeValue> upgrades) => (int)CurrentStat(upgrades, SquadSizeName, 1);

    /// <summary>Returns the energy cost, and whether it is absolute. Otherwise it is a percentage of the max energy.</summary>
    public static (float Value, bool IsFlat) GetEnergyCost(IReadOnlyDictionary<string, ComputedItemUpgradeValue> upgrades) =>
        upgrades.TryGetValue(EnergyCostName, out ComputedItemUpgradeValue cost)
            ? (cost.UpgradeValue.Value, cost.UpgradeValue.ValueType == UpgradeValueType.Flat)
            : (0, true);

    public float DamagePerSecond(int level)
    {
        IReadOnlyDictionary<string, ComputedItemUpgradeValue> upgrades = this.ComputeUpgrades(level);
        return CurrentStat(upgrades, "Damage") * HitsPerSoldier * GetSquadSize(upgrades);
    }

    public IReadOnlyDictionary<StatType, Stat> GetRichStats(int level, bool boostable = false) => this.ComputeRichStats(level, boostable, signed: false);

    protected override string GetDescritionInternal(int level) => this.FormatDescription(level, ShopData.Description);
}
