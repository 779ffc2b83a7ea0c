/// <summary>Properties that all kinds of items have.</summary>
public sealed class ShopData
{
    /// <summary>Description of the item, with names in braces that each kind replaces by its values.</summary>
    public string Description { get; init; } = "";

    /// <summary>Wave that must be completed before the item is unlocked.</summary>
    public OptionalField<int> MinWaveToUnlock { get; init; }

    public IReadOnlyList<RequiredLevelIfItem> MinItemsLevelToUnlock { get; init; } = [];

    /// <summary>Required level of the first of these items, or 0.</summary>
    public int RequiredItemLevel => MinItemsLevelToUnlock is [var first, ..] ? first.MinLevel : 0;

    /// <summary>Models of the item, one per ten levels.</summary>
    public IReadOnlyList<Template> PrefabsReferences { get; init; } = [];

    /// <summary>Icons of the item, one per ten levels.</summary>
    public IReadOnlyList<Picture> Icons { get; init; } = [];

    public OptionalField<int> MaxUpgradeLevel { get; init; }

    /// <summary>The index is the current level, the value the price of the next one.</summary>
    public IReadOnlyList<int> LevelPrices { get; init; } = [];

    public IReadOnlyList<PriceGrowthRange> PriceGrowthRanges { get; init; } = [];

    /// <summary>Returns the price of the next level. The first level beyond the table costs the same as the last one in it.</summary>
    public int LevelPrice(int currentLevel) =>
        LevelPrices.GetItemClampedOrDefault(currentLevel) + (currentLevel > LevelPrices.Count ? PriceGrowthRange.Sum(PriceGrowthRanges, currentLevel) : 0);
}
