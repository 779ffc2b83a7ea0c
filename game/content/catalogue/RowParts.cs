/// <summary>The short words that the catalogue's rows are written with.</summary>
internal static class RowParts
{
    /// <summary>So many prices: <paramref name="first"/> for the step from level 0, and <paramref name="more"/> added with each level.</summary>
    public static int[] Steps(int first, int more, int count) => [.. Enumerable.Range(0, count).Select(level => first + (more * level))];

    /// <summary>What each level adds to the price past the table. A band without an end goes on for ever.</summary>
    public static PriceGrowthRange[] Bands(params (int From, int? To, int Growth)[] bands) =>
        [.. bands.Select(band => new PriceGrowthRange(band.From, band.To ?? double.PositiveInfinity, band.Growth))];

    /// <summary>A value that grows with the item's level.</summary>
    /// <param name="value">At level 0, which no bought item has.</param>
    /// <param name="placeholder">What stands for the value, in braces, in the item's text.</param>
    /// <param name="stat">The row of the item's panel that shows it.</param>
    /// <param name="every">How many levels make one growth.</param>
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

    /// <summary>In percent.</summary>
    public static FloatUpgrade<CustomStatData> Pct(string name, double value, double growth, string? placeholder = null, StatType? stat = null, float? max = null) =>
        P(name, value, growth, placeholder, stat, max: max, unit: UpgradeValueType.Percentage);

    /// <summary>In minutes.</summary>
    public static FloatUpgrade<CustomStatData> Min(string name, double value, double growth, string? placeholder = null, StatType? stat = null) =>
        P(name, value, growth, placeholder, stat, unit: UpgradeValueType.Minutes);

    /// <summary>In a second.</summary>
    public static FloatUpgrade<CustomStatData> Sec(string name, double value, double growth, string? placeholder = null, StatType? stat = null) =>
        P(name, value, growth, placeholder, stat, unit: UpgradeValueType.FlatValuePerSecond);

    /// <summary>What is common to all items that a building of the town gives.</summary>
    /// <param name="template">What it is in the battle.</param>
    public static ShopData Unlocked(ShopBuilding by, int level, int lastLevel, string text, int[] steps, Template? template, Picture? icon) => new()
    {
        PrefabsReferences = template is null ? [] : [template],
        Icons = icon is null ? [] : [icon],
        Description = text,
        MinItemsLevelToUnlock = [new RequiredLevelIfItem(by, level)],
        MaxUpgradeLevel = new(lastLevel),
        LevelPrices = steps,
    };
}
