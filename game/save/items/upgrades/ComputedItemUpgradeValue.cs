/// <summary>A value of an item at one of its levels.</summary>
/// <param name="DescFormatItem">The name that stands for the value, in braces, in the item's description.</param>
public readonly record struct ComputedItemUpgradeValue(ItemUpgradeValue UpgradeValue, OptionalField<string> DescFormatItem);
