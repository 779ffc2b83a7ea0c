/// <summary>Tab with the barracks themselves.</summary>
public sealed class BarracksUpgradeBuildingPanel : UpgradeBuildingPanelBase<ShopBarracks>;
