/// <summary>Passive skill, which is always active once it is bought.</summary>
public sealed class ShopPassiveSkill : ShopItem, IUpgradeValuesProvider<CustomStatData>, IShopDataRichStats
{
    public IReadOnlyList<FloatUpgrade<CustomStatData>> Upgrades { get; init; } = [];

    public override CurrencyType PriceCurrency => CurrencyType.Crystal;

    protected override PassiveSkill Record => Storage.Inventory.PassiveSkills[Id];

    public override bool IsEquipped(int? slotIndex = null) => IsBought();

    public override bool HasEmptySlot(int? slotIndex = null) => true;

    public override bool TryEquipReplace(int? slotIndex = null) => false;

    public IReadOnlyDictionary<string, ComputedItemUpgradeValue> GetUpgradedProperties(int upgrade) => this.ComputeUpgrades(upgrade);

    public override string GetDescrition(int currentLevel) => this.FormatDescription(currentLevel, ShopData.Description);

    public IReadOnlyDictionary<StatType, Stat> GetRichStats(int level, bool boostable = false) => this.ComputeRichStats(level, boostable);
}
