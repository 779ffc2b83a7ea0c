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
                "must ask for a level that another item can reach", "it would stay locked for ever");
        }

        if (item.MaxUpgradeLevel is { } last)
        {
            errors.Require(data.LevelPrices.Count == last && data.PriceGrowthRanges.Count == 0, item,
                "must have a price for each of its levels and none beyond", "the prices after the last one would never be seen");
        }
        int[] steps = [.. Enumerable.Range(0, item.MaxUpgradeLevel ?? MaxCheckedLevel).Select(item.LevelPrice)];
        errors.Require(steps.All(price => price > 0) && steps.Zip(steps.Skip(1)).All(pair => pair.Second >= pair.First), item,
            "must not become cheaper from one level to the next, nor be raised for nothing", "the player saves for the next level");
        errors.Require(item.PriceCurrency != CurrencyType.Gold || steps.Append(item.PurchasePrice).All(IsPayable), item,
            "must have prices that read as they are", "gold is paid as its short label says");

        if (item is ShopWeapon turret)
        {
            errors.Require(Enumerable.Range(0, MaxCheckedLevel).All(level => turret.LevelPrice(level) == data.LevelPrice(level)), item,
                "must cost the same by both of its price tables", "the town asks by one and the badges go by the other");
        }
    }

    private static bool IsPayable(int price) => FormattingNumbers.FormatCompactExtended(price).RoundedValue == price;
}
