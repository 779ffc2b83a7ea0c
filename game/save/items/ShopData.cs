/// <summary>What the records of all kinds of items have in common.</summary>
public sealed class ShopData
{
    /// <summary>Each kind fills the names in braces in its own way.</summary>
    public string Description { get; init; } = "";

    /// <summary>The item opens once this wave has been passed.</summary>
    public OptionalField<int> MinWaveToUnlock { get; init; }

    public IReadOnlyList<RequiredLevelIfItem> MinItemsLevelToUnlock { get; init; } = [];

    /// <summary>Level that the first of these items must have, or 0.</summary>
    public int RequiredItemLevel => MinItemsLevelToUnlock is [var first, ..] ? first.MinLevel : 0;

    /// <summary>The item's look, one for every ten levels.</summary>
    public IReadOnlyList<Template> PrefabsReferences { get; init; } = [];

    /// <summary>One for every ten levels.</summary>
    public IReadOnlyList<Picture> Icons { get; init; } = [];

    public OptionalField<int> MaxUpgradeLevel { get; init; }

    /// <summary>Entry i is the price of the step from level i.</summary>
    public IReadOnlyList<int> LevelPrices { get; init; } = [];

    public IReadOnlyList<PriceGrowthRange> PriceGrowthRanges { get; init; } = [];

    /// <summary>The price of the step from a level. The level just past the table costs as much as the last one in it.</summary>
    public int LevelPrice(int currentLevel) =>
        LevelPrices.GetItemClampedOrDefault(currentLevel) + (currentLevel > LevelPrices.Count ? PriceGrowthRange.Sum(PriceGrowthRanges, currentLevel) : 0);
}
