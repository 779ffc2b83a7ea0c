/// <summary>One value of an item that grows with the item's level.</summary>
public class GenericUpgrade<T>
{
    public required string ParameterName { get; init; }
    public UpgradeValueType ValueType { get; init; }

    /// <summary>At level 0. Level 1 already holds one growth.</summary>
    public required T BaseValue { get; init; }

    public OptionalField<T> ValueGrowthPerUpgrade { get; init; }

    /// <summary>How many levels make one growth.</summary>
    public OptionalField<int> UpgradesForValueGrowth { get; init; }

    public OptionalField<T> MaxValue { get; init; }
    public OptionalField<T> MinValue { get; init; }

    /// <summary>The name that stands for the value, in braces, in the item's description.</summary>
    public OptionalField<string> DescFormatItem { get; init; }

    /// <summary>A heading for lists of upgrades: the name, thirty spaces and the unit.</summary>
    public string TitleLabel => $"{ParameterName}{"",30}{ValueType}";

    /// <summary>An empty text, then the names of the optional fields that are switched off.</summary>
    public string[] OverridesValues =>
    [
        "",
        .. ShowValueGrowthPerUpgrade ? [] : new[] { nameof(ValueGrowthPerUpgrade) },
        .. ShowUpgradesForValueGrowth ? [] : new[] { nameof(UpgradesForValueGrowth) },
        .. ShowMaxValue ? [] : new[] { nameof(MaxValue) },
        .. ShowMinValue ? [] : new[] { nameof(MinValue) },
        .. ShowDescFormatItem ? [] : new[] { nameof(DescFormatItem) },
    ];

    public bool ShowValueGrowthPerUpgrade => ValueGrowthPerUpgrade.IsEnabled;
    public bool ShowUpgradesForValueGrowth => UpgradesForValueGrowth.IsEnabled;
    public bool ShowMaxValue => MaxValue.IsEnabled;
    public bool ShowMinValue => MinValue.IsEnabled;
    public bool ShowDescFormatItem => DescFormatItem.IsEnabled;
    public bool HideInInspector => true;
}
