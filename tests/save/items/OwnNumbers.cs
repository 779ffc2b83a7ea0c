using System.Reflection;

namespace Tests;

/// <summary>Gives items of the catalogue numbers of the test's own, so that a change of the balance breaks no test. Each game creates its items anew.</summary>
internal static class OwnNumbers
{
    /// <param name="purchase">Price of the item.</param>
    /// <param name="levels">Prices of level 2, level 3 and so on. The last one also holds for all further levels.</param>
    public static void SetPrices(this ShopItem item, int purchase, params int[] levels)
    {
        item.PurchasePrice = purchase;
        int[] prices = [levels[0], .. levels];
        item.ShopData.Set(new { LevelPrices = prices });
        if (item is ShopWeapon or ShopMainBuilding)
            item.Set(new { LevelPrices = prices });
    }

    /// <summary>Sets one of the values that grow with the item's level.</summary>
    /// <param name="value">Value at level 0.</param>
    /// <param name="growth">Growth per level.</param>
    public static void SetValue(this IUpgradeValuesProvider item, string name, float value, float growth = 0) =>
        item.Upgrades.Single(upgrade => upgrade.ParameterName == name).Set(new { BaseValue = value, ValueGrowthPerUpgrade = new OptionalField<float>(growth) });

    /// <summary>Gives the Moon's zones waves of the tests' own. An outpost stores what it produces in an hour.</summary>
    public static void SetMoon()
    {
        int[] waves = [10, 17, 20, 22, 27, 34, 37, 44];
        foreach ((MapZoneData zone, int wave) in ProgressManager.Instance.PrefabsProvider.Planets[0].Zones.Zip(waves))
            zone.Set(new { RequiredWave = wave, GoldCapacityHours = 1 });
    }

    /// <summary>Sets properties that only the catalogue sets otherwise.</summary>
    /// <param name="values">Anonymous object with a property for each of them.</param>
    public static void Set(this object target, object values)
    {
        foreach (PropertyInfo value in values.GetType().GetProperties())
            target.GetType().GetProperty(value.Name)!.SetValue(target, value.GetValue(values));
    }
}
