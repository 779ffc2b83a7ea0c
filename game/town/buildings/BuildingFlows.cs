/// <summary>Selects building slots, and previews, places, upgrades and boosts buildings.</summary>
public sealed class BuildingFlows : Component
{
    /// <summary>The selected slot shows a building that is not placed there.</summary>
    public bool buildingPreview { get; private set; }

    public BuildingSlot? selectedBuildingSlot
    {
        get;
        set
        {
            if (value == field)
                return;
            if (field.Exists())
                field.Deselected();
            field = value;
            value?.Selected();
        }
    }

    private MainMenu Menu => field ??= Object.Get<MainMenu>()!;

    public void InitBuildingBrowser() { }

    public void ShowBuildingsList() =>
        MainMenuPanels.Instance!.buildingBrowserPanel.Get<MainGun_WeaponListPanel>()!.Show("Buildings", [], _ => { }, BuildingBrowserXButton);

    /// <summary>Opens the general panel of a building.</summary>
    public void OpenBuildingWindow(ShopBuilding data) => MainMenuPanels.Instance!.buildingBuyPanel.Get<ShopItemInfoUI>()!.SetInfo(data);

    public void HideBuildingPreview() => buildingPreview = false;

    public void BuildingBrowserXButton() => BuildingsPanelBackButton();

    public void BuildingsPanelBackButton()
    {
        MainMenuPanels.Instance!.ShowTownUI(true);
        Menu.TownCamera.ZoomBack(town: true);
    }
}
