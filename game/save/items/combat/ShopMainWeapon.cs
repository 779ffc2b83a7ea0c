/// <summary>Main gun. It has no max level.</summary>
public sealed class ShopMainWeapon : ShopItem, IShopDataRichStats, IDamageDealer
{
    public float BaseDamage { get; init; }
    public float DamageGrowth { get; init; }
    public float ShotsPerSecond { get; init; }

    public override string TypeDisplayString => "Main Weapon";

    protected override Orvane.Duskmere.Storages.MainGun Record => Storage.Inventory.MainGuns[Id];

    public float WeaponDamage(int level) => BaseDamage + (DamageGrowth * level);

    public float DamagePerSecond(int level) => WeaponDamage(level) * ShotsPerSecond;

    public override bool IsEquipped(int? slotIndex = null) => Storage.Inventory.MainBase.MainGun.EquippedItem == Record;

    /// <summary>Always true, because equipping a gun replaces the current one.</summary>
    public override bool HasEmptySlot(int? slotIndex = null) => true;

    public override bool CanUpgrade() => IsBought() && CanPayUpgrade;

    public override bool TryUpgrade()
    {
        if (!base.TryUpgrade())
            return false;
        AnalyticsEvents.Shop.upgrade_base_gun_1st();
        return true;
    }

    public override bool TryEquipReplace(int? slotIndex = null)
    {
        if (!IsBought())
            return false;
        Storage.Inventory.MainBase.MainGun.EquippedItem = Record;
        return true;
    }

    public override string GetDescrition(int currentLevel) => ShopData.Description;

    public IReadOnlyDictionary<StatType, Stat> GetRichStats(int level, bool boostable = false)
    {
        float damage = WeaponDamage(level), growth = WeaponDamage(level + 1) - damage;
        return new[] { new Stat(StatType.Damage, damage, $"{damage:0.##}", growth, $"{growth:0.##}") }.ByType();
    }
}
