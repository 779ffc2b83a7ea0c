/// <summary>Badge of an empty building slot. Visible while the player can place a building there.</summary>
public sealed class BuildingPlotIndicator : ShopIndicatorBase
{
    protected override bool ShouldShow() => ProgressManager.Buildings.Any(building =>
        building.IsUnlocked && !building.IsEquipped() && (building.IsBought() || building.PurchasePrice <= ProgressManager.Instance.GetPlayerCoins()));
}
