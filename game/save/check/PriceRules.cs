/// <summary>Checks prices and the conditions for unlocking items.</summary>
internal static class PriceRules
{
    /// <summary>Level that no player reaches.</summary>
    private const int MaxCheckedLevel = 200;

    public static void Check(ShopItem item, CatalogueErrors errors)
    {
        ShopData data = item.ShopData;
        foreach (RequiredLevelIfItem required in data.MinItemsLevelToUnlock)
        {
            errors.Require(required.Item is not (null or ShopMainBuilding) && !(required.Item.MaxUpgradeLevel < required.MinLevel), item,
                "must require a level that another item can reach", "it could never be unlocked");
        }

        if (item.MaxUpgradeLevel is { } last)
        {
            errors.Require(data.LevelPrices.Count == last && data.PriceGrowthRanges.Count == 0, item,
                "must have exactly one price per level", "further prices are never used");
        }
        int[] steps = [.. Enumerable.Range(0, item.MaxUpgradeLevel ?? MaxCheckedLevel).Select(item.LevelPrice)];
        errors.Require(steps.All(price => price > 0) && steps.Zip(steps.Skip(1)).All(pair => pair.Second >= pair.First), item,
            "must have upgrade prices above 0 that never decrease", "a higher level is worth more");
        errors.Require(item.PriceCurrency != CurrencyType.Gold || steps.Append(item.PurchasePrice).All(IsPayable), item,
            "must have prices that equal their rounded labels", "the player pays the amount on the label");

        if (item is ShopWeapon turret)
        {
            errors.Require(Enumerable.Range(0, MaxCheckedLevel).All(level => turret.LevelPrice(level) == data.LevelPrice(level)), item,
                "must have the same prices in both of its price tables", "the town uses one and the badges use the other");
        }
    }

    private static bool IsPayable(int price) => FormattingNumbers.FormatCompactExtended(price).RoundedValue == price;
}
