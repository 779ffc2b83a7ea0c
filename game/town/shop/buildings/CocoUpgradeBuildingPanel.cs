/// <summary>Tab with the Tactical Station itself.</summary>
public sealed class CocoUpgradeBuildingPanel : UpgradeBuildingPanelBase<ShopCOC>;
