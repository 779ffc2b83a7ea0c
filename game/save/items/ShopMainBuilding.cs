/// <summary>
/// Holds the main building's models, prices and description, with a base and a growth value each
/// for health and mana.
/// </summary>
public sealed class ShopMainBuilding : ShopItem
{
    /// <summary>Its look, one for every five levels.</summary>
    public IReadOnlyList<Template> Prefabs { get; init; } = [];

    public IReadOnlyList<int> LevelPrices { get; init; } = [];
    public IReadOnlyList<PriceGrowthRange> PriceGrowthRanges { get; init; } = [];
    public float BaseHealth { get; init; }
    public float HealthGrowth { get; init; }
    public float BaseMana { get; init; }
    public float ManaGrowth { get; init; }
    /// <summary>
    /// Hides the inherited Description, whose getter would throw for this kind.
    /// </summary>
    public string Description { get; init; } = "";
}
