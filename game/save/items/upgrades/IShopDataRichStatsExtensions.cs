public static class IShopDataRichStatsExtensions
{
    /// <summary>Returns the stats of an item at a level.</summary>
    /// <param name="boostable">Has no effect, because these values have no boost.</param>
    public static IReadOnlyDictionary<StatType, Stat> ComputeRichStats(
        this IUpgradeValuesProvider<CustomStatData> provider, int level, bool boostable, bool signed = true) =>
        provider.GetRichStatsInternal(level, boostable, signed).ByType();

    /// <summary>Returns the stats by type. If a type occurs several times, the first stat is used.</summary>
    public static IReadOnlyDictionary<StatType, Stat> ByType(this IEnumerable<Stat> rows)
    {
        var byType = new OrderedDictionary<StatType, Stat>();
        foreach (Stat row in rows)
            byType.TryAdd(row.Type, row);
        return byType;
    }

    public static IEnumerable<Stat> GetRichStatsInternal(this IUpgradeValuesProvider<CustomStatData> provider, int level, bool boostable, bool signed)
    {
        IReadOnlyDictionary<string, ComputedItemUpgradeValue> now = provider.ComputeUpgrades(level), next = provider.ComputeUpgrades(level + 1);
        foreach ((string name, ComputedItemUpgradeValue value) in now)
        {
            ItemUpgradeValue growth = next[name].UpgradeValue with { Value = next[name].UpgradeValue.Value - value.UpgradeValue.Value };
            foreach (CustomStatData stat in provider.Upgrades.Where(upgrade => upgrade.ParameterName == name).Select(upgrade => upgrade.CustomData!))
            {
                if (!stat.DisplayStat)
                    continue;
                Stat row = new(stat.StatType, value.UpgradeValue.Value, value.ValueDisplayString(signed: signed));
                yield return growth.Value == 0
                    ? row
                    : row with { NextStatGrow = growth.Value, NextStatGrowDisplayValue = growth.ValueDisplayString(ItemUpgradesProviderExtensions.GrowthColor, signed) };
            }
        }
    }
}
