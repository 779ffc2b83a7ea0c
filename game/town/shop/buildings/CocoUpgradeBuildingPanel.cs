/// <summary>Tab for upgrading the Tactical Station.</summary>
public sealed class CocoUpgradeBuildingPanel : UpgradeBuildingPanelBase<ShopCOC>;
