/// <summary>Short descriptions of items.</summary>
internal static class ItemFacts
{
    private static readonly Dictionary<StatType, (string Name, Icon Sign)> s_rows = new()
    {
        [StatType.Damage] = ("Damage", Icons.Damage),
        [StatType.DamagePercent] = ("Damage", Icons.Damage),
        [StatType.Health] = ("Health", Icons.Armor),
        [StatType.Cooldown] = ("Cool-down", Icons.Clock),
        [StatType.Mana] = ("Mana", Icons.Mana),
        [StatType.ManaPercent] = ("Mana", Icons.Mana),
        [StatType.ManaRegen] = ("Mana", Icons.Mana),
        [StatType.Radius] = ("Reach", Icons.Range),
        [StatType.CPH] = ("Production", Icons.Crystal),
        [StatType.CrystalCapacity] = ("Contents", Icons.Crystal),
        [StatType.GPH] = ("Production", Icons.Gold),
        [StatType.GoldCapacity] = ("Contents", Icons.Gold),
        [StatType.Duration] = ("Duration", Icons.Clock),
        [StatType.Energy] = ("Energy", Icons.Energy),
        [StatType.EnergyRegen] = ("Energy", Icons.Energy),
    };

    public static (string Name, Icon Sign) Of(StatType type) => s_rows[type];

    public static bool IsOwned(ShopItem item) => item is ShopMainBuilding || item.IsBought();

    public static int LevelOf(ShopItem item) => item is ShopMainBuilding ? ProgressManager.Instance.GetMainBuildingLevel() : item.CurrentLevel;

    /// <summary>Returns the price of the next step, or the condition for unlocking the item.</summary>
    public static string Next(ShopItem item)
    {
        if (IsOwned(item))
            return item.HasMaxLevel && item.ReachedMaxLevel ? "MAX" : Price(item.LevelPrice(LevelOf(item)));
        if (item.IsUnlocked)
            return item.PurchasePrice == 0 ? "FREE" : Price(item.PurchasePrice);
        return item.ShopData.MinItemsLevelToUnlock is [{ Item: { } required, MinLevel: var level }, ..]
            ? $"{required.ItemName.Split(' ')[^1]} {level}"
            : $"Wave {item.ShopData.MinWaveToUnlock.Value + 1}";
    }

    public static Color ColorOfNext(ShopItem item) => !IsOwned(item) && !item.IsUnlocked ? Theme.TextOff
        : item.PriceCurrency == CurrencyType.Gold ? ResourceColors.Gold : ResourceColors.Crystal;

    public static string WhyLocked(ShopItem item) => item.ShopData.MinItemsLevelToUnlock is [{ Item: { } required, MinLevel: var level }, ..]
        ? $"Needs {required.ItemName} at level {level}."
        : $"Opens when wave {item.ShopData.MinWaveToUnlock.Value} is won.";

    public static string TextOf(ShopItem item) => item switch
    {
        ShopMainBuilding building => building.Description,
        ShopWeapon turret => $"{turret.WeaponDescription(Math.Max(1, turret.CurrentLevel))}\n{turret.SkillName}: {turret.SkillDescription(Math.Max(1, turret.CurrentLevel))}",
        _ => item.GetDescrition(Math.Max(1, item.CurrentLevel)),
    };

    public static IEnumerable<Stat> RowsOf(ShopItem item)
    {
        int level = Math.Max(1, LevelOf(item));
        return item switch
        {
            IShopDataRichStats rows => rows.GetRichStats(level, item is IBoostableShopItemData { IsBoostActive: true }).Values,
            ShopWeapon turret =>
            [
                new Stat(StatType.Damage, turret.WeaponDamage(level), turret.WeaponDamage(level + 1)),
                new Stat(StatType.Health, turret.WeaponHealth(level), turret.WeaponHealth(level + 1)),
                new Stat(StatType.Cooldown, turret.SkillCooldown),
            ],
            ShopMainBuilding building =>
            [
                new Stat(StatType.Health, building.MaxHealth(level), building.MaxHealth(level + 1)),
                new Stat(StatType.Mana, building.MaxMana(level), building.MaxMana(level + 1)),
            ],
            _ => [],
        };
    }

    private static string Price(int price) => FormattingNumbers.FormatCompactExtended(price).DisplayValue;
}
