/// <summary>Building that boosts the skills' cooldown.</summary>
public sealed class Laboratory : BoostableBuilding
{
    public static Laboratory? Instance => Find<Laboratory>();

    private static ShopLaboratory Item => ProgressManager.Buildings.OfType<ShopLaboratory>().First();

    protected override bool IsBoostActivated() => GetRemainingBoosterLifetime() > 0;

    protected override int GetRemainingBoosterLifetime() => Item.RemainingBoostLifetime;
}
