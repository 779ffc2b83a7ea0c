using System.Globalization;

/// <summary>What an item's values are at a level, and how they read.</summary>
public static class ItemUpgradesProviderExtensions
{
    internal static readonly Color GrowthColor = Color.Rgb(0x00FF00);
    private static readonly Color s_highlight = Color.Rgb(0xFFEB04);

    /// <summary>The level to calculate with: an item that is not bought yet shows its first level.</summary>
    public static int ClampLevel(int level, int? maxLevel) => level < 1 ? 1 : Math.Min(level, maxLevel ?? level);

    /// <summary>What an item's list of values can begin with: all that something declares, as it is without an item.</summary>
    public static FloatUpgrade[] ExtractUpgrades(this IDefaultItemUpgradesProvider upgradesProvider) => upgradesProvider.ExtractUpgrades<CustomStatData>();

    public static FloatUpgrade<T>[] ExtractUpgrades<T>(this IDefaultItemUpgradesProvider upgradesProvider) where T : ITCustomDataLabel =>
    [
        .. upgradesProvider.DefaultPropertiesUpgrades.Select(declared => new FloatUpgrade<T>
        {
            ParameterName = declared.Key,
            ValueType = declared.Value.UpgradeValue.ValueType,
            BaseValue = declared.Value.UpgradeValue.Value,
            DescFormatItem = new(declared.Value.MetaType.GetDescFormatItem() ?? "", declared.Value.MetaType.GetDescFormatItem() is not null),
        }),
    ];

    public static ComputedItemUpgradeValue ComputeUpgrade(this FloatUpgrade upgradeData, int level)
    {
        int steps = upgradeData.UpgradesForValueGrowth.IsEnabled ? level / upgradeData.UpgradesForValueGrowth.Value : level;
        float value = upgradeData.BaseValue + (upgradeData.ValueGrowthPerUpgrade.Value * steps);
        if (upgradeData.MinValue.IsEnabled && value < upgradeData.MinValue.Value)
            value = upgradeData.MinValue.Value;
        else if (upgradeData.MaxValue.IsEnabled && value > upgradeData.MaxValue.Value)
            value = upgradeData.MaxValue.Value;
        return new ComputedItemUpgradeValue(new ItemUpgradeValue(value, upgradeData.ValueType), upgradeData.DescFormatItem);
    }

    /// <summary>All values by their names, in the item's order. Of two with one name the first counts.</summary>
    public static IReadOnlyDictionary<string, ComputedItemUpgradeValue> ComputeUpgrades(this IUpgradeValuesProvider upgradeValues, int upgrade)
    {
        var values = new OrderedDictionary<string, ComputedItemUpgradeValue>();
        int level = ClampLevel(upgrade, upgradeValues.MaxUpgradeLevel);
        foreach (FloatUpgrade upgradeData in upgradeValues.Upgrades)
            values.TryAdd(upgradeData.ParameterName, upgradeData.ComputeUpgrade(level));
        return values;
    }

    /// <summary>The value with this name, or the other one when the item has none.</summary>
    public static float ValueOr(this IReadOnlyDictionary<string, ComputedItemUpgradeValue> upgrades, string name, float otherwise) =>
        upgrades.TryGetValue(name, out ComputedItemUpgradeValue upgrade) ? upgrade.UpgradeValue.Value : otherwise;

    /// <summary>Puts the values of a level in the place of their names in braces.</summary>
    public static string FormatDescription(this IUpgradeValuesProvider upgradeValues, int upgrade, string descriptionTemplate, bool signed = false) =>
        upgradeValues.ComputeUpgrades(upgrade).Values
            .Where(value => value.DescFormatItem.IsEnabled)
            .Aggregate(descriptionTemplate, (text, value) => value.FormatDescription(text, signed));

    public static string FormatDescription(this ComputedItemUpgradeValue computedUpgrade, string descriptionTemplate, bool signed = false) =>
        descriptionTemplate.Fill(computedUpgrade.DescFormatItem.Value ?? "", computedUpgrade.ValueDisplayString(signed: signed));

    public static string ValueDisplayString(this ComputedItemUpgradeValue computedUpgrade, Color? color = null, bool signed = false) =>
        computedUpgrade.UpgradeValue.ValueDisplayString(color, signed);

    /// <summary>The value with its unit, in a colour.</summary>
    public static string ValueDisplayString(this ItemUpgradeValue value, Color? color = null, bool signed = false)
    {
        Color shown = color ?? s_highlight;
        string number = value.Value.ToString(signed ? "+#0.##;-#0.##;+0" : "#0.##;-#0.##;0", CultureInfo.CurrentCulture);
        return $"<color=#{Byte(shown.R):X2}{Byte(shown.G):X2}{Byte(shown.B):X2}>{number}{value.ValueType.GetDescFormatItem()}</color>";

        static int Byte(float part) => (int)MathF.Round(Math.Clamp(part, 0, 1) * 255);
    }
}
