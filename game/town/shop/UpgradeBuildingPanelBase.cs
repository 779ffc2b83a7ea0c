/// <summary>Tab for upgrading the building.</summary>
/// <typeparam name="T">Type of the building's item.</typeparam>
public abstract class UpgradeBuildingPanelBase<T> : ShopUITabRootBase where T : ShopBuilding
{
    public required ShopItemInfoUI ItemInfo { get; init; }

    public override bool RootPanelOpened => Object.IsActive;

    private static T BuildingData => ProgressManager.Buildings.OfType<T>().First();

    public override void Back() => Close();

    protected override void OnCreated()
    {
        ItemInfo.FxUpgraded += () => MainMenu.Instance!.BuildingFlows.ShowUpgrade(BuildingData).Forget(this);
        ItemInfo.WantsToClose += () =>
        {
            MainMenu.Instance!.BuildingBrowserXButton();
            FireCompletelyClose();
        };
    }

    protected override void OnShown() => ItemInfo.SetInfo(BuildingData);
}
