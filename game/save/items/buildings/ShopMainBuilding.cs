/// <summary>Main building. The player owns it from the start; <see cref="ProgressManager"/> has its level.</summary>
public sealed class ShopMainBuilding : ShopItem
{
    /// <summary>Models, one per five levels.</summary>
    public IReadOnlyList<Template> Prefabs { get; init; } = [];

    public IReadOnlyList<int> LevelPrices { get; init; } = [];
    public IReadOnlyList<PriceGrowthRange> PriceGrowthRanges { get; init; } = [];
    public float BaseHealth { get; init; }
    public float HealthGrowth { get; init; }
    public float BaseMana { get; init; }
    public float ManaGrowth { get; init; }
    public new string Description { get; init; } = "";

    public float MaxHealth(int level) => BaseHealth + (HealthGrowth * level);

    public float MaxMana(int level) => BaseMana + (ManaGrowth * level);

    public override int LevelPrice(int currentLevel) => PriceGrowthRange.LevelPrice(LevelPrices, PriceGrowthRanges, currentLevel);

    public override bool CanUpgrade() => ProgressManager.Instance.CanLevelUpMainBuilding();
}
