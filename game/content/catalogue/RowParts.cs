/// <summary>Helpers for writing catalogue rows, with short names because the rows are long.</summary>
internal static class RowParts
{
    /// <summary>Level that no player reaches.</summary>
    public const int HighestLevel = 200;

    /// <summary>Prices that start at <paramref name="first"/>, for the upgrade from level 0, and rise by <paramref name="more"/> per level. They equal their rounded labels.</summary>
    public static int[] LinearPrices(int first, int more, int count) =>
        [.. Enumerable.Range(0, count).Select(level => (int)FormattingNumbers.FormatCompactExtended(first + (more * level)).RoundedValue)];

    /// <summary>Value that grows with the item's level.</summary>
    /// <param name="value">Value at level 0. Bought items start at level 1.</param>
    /// <param name="placeholder">Name of the value's placeholder in the item's description, without braces.</param>
    /// <param name="stat">Stat row that shows the value in the item's panel. Null: not shown.</param>
    /// <param name="every">Number of levels per growth step. Null: 1.</param>
    public static FloatUpgrade<CustomStatData> P(string name, double value, double growth, string? placeholder = null, StatType? stat = null,
        int? every = null, float? max = null, UpgradeValueType unit = UpgradeValueType.Flat) => new()
    {
        ParameterName = name,
        ValueType = unit,
        BaseValue = (float)value,
        ValueGrowthPerUpgrade = new((float)growth),
        UpgradesForValueGrowth = new(every ?? 1, every is not null),
        MaxValue = new(max ?? 0, max is not null),
        DescFormatItem = new(placeholder ?? "", placeholder is not null),
        CustomData = new CustomStatData { DisplayStat = stat is not null, StatType = stat ?? default },
    };

    /// <summary>Percentage that grows with the item's level.</summary>
    public static FloatUpgrade<CustomStatData> Pct(string name, double value, double growth, string? placeholder = null, StatType? stat = null, float? max = null) =>
        P(name, value, growth, placeholder, stat, max: max, unit: UpgradeValueType.Percentage);

    /// <summary>Duration in minutes that grows with the item's level.</summary>
    public static FloatUpgrade<CustomStatData> Minutes(string name, double value, double growth, string? placeholder = null, StatType? stat = null) =>
        P(name, value, growth, placeholder, stat, unit: UpgradeValueType.Minutes);

    /// <summary>Rate per second that grows with the item's level.</summary>
    public static FloatUpgrade<CustomStatData> PerSecond(string name, double value, double growth, StatType stat) =>
        P(name, value, growth, stat: stat, unit: UpgradeValueType.FlatValuePerSecond);

    /// <summary>Shop data of an item that a town building unlocks.</summary>
    /// <param name="template">Template for the battle.</param>
    public static ShopData Unlocked(ShopBuilding by, int level, int lastLevel, string text, int[] steps, Template template, Picture icon) => new()
    {
        PrefabsReferences = [template],
        Icons = [icon],
        Description = text,
        MinItemsLevelToUnlock = [new RequiredLevelIfItem(by, level)],
        MaxUpgradeLevel = new(lastLevel),
        LevelPrices = steps,
    };
}
