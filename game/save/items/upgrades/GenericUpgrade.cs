/// <summary>Value of an item that grows with the item's level.</summary>
public class GenericUpgrade<T>
{
    public required string ParameterName { get; init; }
    public UpgradeValueType ValueType { get; init; }

    /// <summary>Value at level 0. Level 1 already includes the growth once.</summary>
    public required T BaseValue { get; init; }

    public OptionalField<T> ValueGrowthPerUpgrade { get; init; }

    /// <summary>Number of levels per growth step. Disabled: every level.</summary>
    public OptionalField<int> UpgradesForValueGrowth { get; init; }

    public OptionalField<T> MaxValue { get; init; }
    public OptionalField<T> MinValue { get; init; }

    /// <summary>Name of the value in the item's description, where it stands in braces.</summary>
    public OptionalField<string> DescFormatItem { get; init; }

    /// <summary>Title in lists of upgrades: the name, thirty spaces and the unit.</summary>
    public string TitleLabel => $"{ParameterName}{"",30}{ValueType}";

    /// <summary>Returns an empty text and the names of all disabled optional fields.</summary>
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
