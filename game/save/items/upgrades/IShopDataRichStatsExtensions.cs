public static class IShopDataRichStatsExtensions
{
    /// <summary>The rows that an item's values ask for.</summary>
    public static IReadOnlyDictionary<StatType, Stat> ComputeRichStats(this IUpgradeValuesProvider<CustomStatData> provider, int level, bool signed = true) =>
        provider.GetRichStatsInternal(level, signed).ByType();

    /// <summary>Of two rows of one type the first is shown.</summary>
    public static IReadOnlyDictionary<StatType, Stat> ByType(this IEnumerable<Stat> rows)
    {
        var byType = new OrderedDictionary<StatType, Stat>();
        foreach (Stat row in rows)
            byType.TryAdd(row.Type, row);
        return byType;
    }

    public static IEnumerable<Stat> GetRichStatsInternal(this IUpgradeValuesProvider<CustomStatData> provider, int level, bool signed)
    {
        IReadOnlyDictionary<string, ComputedItemUpgradeValue> now = provider.ComputeUpgrades(level), next = provider.ComputeUpgrades(level + 1);
        foreach ((string name, ComputedItemUpgradeValue value) in now)
        {
            ItemUpgradeValue growth = next[name].UpgradeValue with { Value = next[name].UpgradeValue.Value - value.UpgradeValue.Value };
            foreach (FloatUpgrade<CustomStatData> upgrade in provider.Upgrades.Where(u => u.ParameterName == name && u.CustomData.DisplayStat))
            {
                Stat row = new(upgrade.CustomData.StatType, value.UpgradeValue.Value, value.ValueDisplayString(signed: signed));
                yield return growth.Value == 0
                    ? row
                    : row with { NextStatGrow = growth.Value, NextStatGrowDisplayValue = growth.ValueDisplayString(ItemUpgradesProviderExtensions.GrowthColor, signed) };
            }
        }
    }
}
