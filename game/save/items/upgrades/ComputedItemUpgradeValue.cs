/// <summary>Value of an item at a given level.</summary>
/// <param name="DescFormatItem">Name of the value in the item's description, where it stands in braces.</param>
public readonly record struct ComputedItemUpgradeValue(ItemUpgradeValue UpgradeValue, OptionalField<string> DescFormatItem);
