using System.Globalization;

/// <summary>Calculates and formats the values of items.</summary>
public static class ItemUpgradesProviderExtensions
{
    internal static readonly Color GrowthColor = Color.Rgb(0x00FF00);

    /// <summary>Colour of what the next level costs more to use.</summary>
    internal static readonly Color CostColor = Color.Rgb(0xFF9D42);

    private static readonly Color s_highlight = Color.Rgb(0xFFEB04);

    /// <summary>Returns the level for calculations. Items that are not bought yet use level 1.</summary>
    public static int ClampLevel(int level, int? maxLevel) => level < 1 ? 1 : Math.Min(level, maxLevel ?? level);

    /// <summary>Returns all declared values with their defaults, as a start for an item's list of upgrades.</summary>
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

    /// <summary>Returns all values by name, in the item's order. If a name occurs several times, the first value is used.</summary>
    public static IReadOnlyDictionary<string, ComputedItemUpgradeValue> ComputeUpgrades(this IUpgradeValuesProvider upgradeValues, int upgrade)
    {
        var values = new OrderedDictionary<string, ComputedItemUpgradeValue>();
        int level = ClampLevel(upgrade, upgradeValues.MaxUpgradeLevel);
        foreach (FloatUpgrade upgradeData in upgradeValues.Upgrades)
            values.TryAdd(upgradeData.ParameterName, upgradeData.ComputeUpgrade(level));
        return values;
    }

    /// <summary>Returns a value by name, or the fallback if the item does not have it.</summary>
    public static float ValueOr(this IReadOnlyDictionary<string, ComputedItemUpgradeValue> upgrades, string name, float otherwise) =>
        upgrades.TryGetValue(name, out ComputedItemUpgradeValue upgrade) ? upgrade.UpgradeValue.Value : otherwise;

    /// <summary>Replaces the names in braces by the values of a level.</summary>
    public static string FormatDescription(this IUpgradeValuesProvider upgradeValues, int upgrade, string descriptionTemplate, bool signed = false) =>
        upgradeValues.ComputeUpgrades(upgrade).Values
            .Where(value => value.DescFormatItem.IsEnabled)
            .Aggregate(descriptionTemplate, (text, value) => value.FormatDescription(text, signed));

    /// <summary>Like <see cref="FormatDescription(IUpgradeValuesProvider, int, string, bool)"/>, with the gain of the next level behind each value.</summary>
    public static string FormatDescriptionWithGain(this IUpgradeValuesProvider upgradeValues, int level, string descriptionTemplate)
    {
        IReadOnlyDictionary<string, ComputedItemUpgradeValue> next = upgradeValues.ComputeUpgrades(level + 1);
        string text = descriptionTemplate;
        foreach ((string name, ComputedItemUpgradeValue value) in upgradeValues.ComputeUpgrades(level).Where(pair => pair.Value.DescFormatItem.IsEnabled))
        {
            ItemUpgradeValue gain = value.UpgradeValue with { Value = next[name].UpgradeValue.Value - value.UpgradeValue.Value };
            string addition = gain.Value == 0 ? "" : $" {gain.ValueDisplayString(GrowthColor, signed: true)}";
            text = text.Fill(value.DescFormatItem.Value ?? "", value.ValueDisplayString() + addition);
        }
        return text;
    }

    public static string FormatDescription(this ComputedItemUpgradeValue computedUpgrade, string descriptionTemplate, bool signed = false) =>
        descriptionTemplate.Fill(computedUpgrade.DescFormatItem.Value ?? "", computedUpgrade.ValueDisplayString(signed: signed));

    public static string ValueDisplayString(this ComputedItemUpgradeValue computedUpgrade, Color? color = null, bool signed = false) =>
        computedUpgrade.UpgradeValue.ValueDisplayString(color, signed);

    /// <summary>Returns the value with its unit as coloured text.</summary>
    public static string ValueDisplayString(this ItemUpgradeValue value, Color? color = null, bool signed = false)
    {
        Color shown = color ?? s_highlight;
        string number = value.Value.ToString(signed ? "+#0.##;-#0.##;+0" : "#0.##;-#0.##;0", CultureInfo.CurrentCulture);
        return $"<color=#{Byte(shown.R):X2}{Byte(shown.G):X2}{Byte(shown.B):X2}>{number}{value.ValueType.GetDescFormatItem()}</color>";

        static int Byte(float part) => (int)MathF.Round(Math.Clamp(part, 0, 1) * 255);
    }
}
