/// <summary>Stat in an item's panel, with the gain of the next level.</summary>
/// <param name="NextStatGrow">Null: the next level changes nothing, or there is none.</param>
public readonly record struct Stat(StatType Type, float Value, string DisplayValue, float? NextStatGrow = null, string? NextStatGrowDisplayValue = null)
{
    /// <param name="nextValue">Value at the next level. Null at the last level.</param>
    public Stat(StatType type, ItemUpgradeValue value, ItemUpgradeValue? nextValue = null, Color? color = null, Color? nextColor = null)
        : this(type, value.Value, value.ValueDisplayString(color))
    {
        if (nextValue is not { } next || next.Value == value.Value)
            return;
        NextStatGrow = next.Value - value.Value;
        NextStatGrowDisplayValue = (next with { Value = next.Value - value.Value }).ValueDisplayString(nextColor ?? ItemUpgradesProviderExtensions.GrowthColor);
    }
}
