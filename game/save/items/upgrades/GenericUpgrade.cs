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
}
