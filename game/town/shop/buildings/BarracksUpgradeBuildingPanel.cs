/// <summary>Tab for upgrading the barracks.</summary>
public sealed class BarracksUpgradeBuildingPanel : UpgradeBuildingPanelBase<ShopBarracks>;
