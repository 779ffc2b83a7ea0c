/// <summary>Selects building slots, and previews, places, upgrades and boosts buildings.</summary>
public sealed class BuildingFlows : Component
{
    private ShopItemInfoUI _buildingInfoPanel = null!;
    private bool _openedFromList;       // closing the info panel returns to the list

    /// <summary>True while the selected slot shows a building that is not placed there.</summary>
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
            _buildingInfoPanel.SelectedSlot = value?.GetSlotID();
        }
    }

    private static ProgressManager Progress => ProgressManager.Instance;

    private static MainMenuPanels Panels => MainMenuPanels.Instance!;

    private MainMenu Menu => field ??= Object.Get<MainMenu>()!;

    public void InitBuildingBrowser()
    {
        _buildingInfoPanel = Panels.buildingBuyPanel.Get<ShopItemInfoUI>()!;
        ShowBuildingsList();
        Panels.buildingBrowserPanel.SetActive(false);
        _buildingInfoPanel.WantsToClose += CloseInfoPanel;
        _buildingInfoPanel.FxUpgraded += () => ShowUpgrade(_buildingInfoPanel.SelectedItem!).Forget(this);
        _buildingInfoPanel.FxPurchased += ShowPurchase;
        _buildingInfoPanel.FxEquipped += ShowPurchase;          // a building that the player owned already
        _buildingInfoPanel.FxBoosted += () => (selectedBuildingSlot?.BuildingInSlot as BoostableBuilding)?.BoostActivated();
    }

    /// <summary>Opens the list of the buildings that are not placed yet.</summary>
    public void ShowBuildingsList()
    {
        ShopBuilding[] buildings = [.. ProgressManager.Buildings.Where(building => !building.IsEquipped())];
        PanelWidgets.FitSidePanel(Panels.buildingBrowserPanel, buildings.Length);
        Panels.buildingBrowserPanel.Get<MainGun_WeaponListPanel>()!.Show("Buildings", buildings, OpenFromList, BuildingBrowserXButton);
    }

    /// <summary>Opens the general panel of a building.</summary>
    public void OpenBuildingWindow(ShopBuilding data)
    {
        _openedFromList = false;
        _buildingInfoPanel.SetInfo(data);
    }

    /// <summary>Shows a building in the selected slot before its purchase.</summary>
    public async Task ShowBuildingPreview(int previewID)
    {
        BuildingSlot? slot = selectedBuildingSlot;
        if (Progress.GetBuilding(previewID) is not { } building || await Menu.LoadItem(building) is not { } template || !slot.Exists() || slot != selectedBuildingSlot)
            return;
        slot.PreviewBuilding(template);
        buildingPreview = true;
        slot.SetBuildingID(previewID);
    }

    public void HideBuildingPreview()
    {
        selectedBuildingSlot?.ClearPreview();
        selectedBuildingSlot?.SetBuildingID(-1);
        buildingPreview = false;
    }

    /// <summary>Shows that the building in the selected slot has a new level, and some levels have a new model.</summary>
    public async Task ShowUpgrade(ShopItem building)
    {
        BuildingSlot? slot = selectedBuildingSlot;
        Template? model = await Menu.LoadItem(building);
        if (slot.Exists())
            slot.BuildingLeveled(model);
    }

    /// <summary>Buys a building with its first level and places it in the selected slot. Returns false without enough gold.</summary>
    public bool UnlockBuilding(int id)
    {
        if (selectedBuildingSlot is not { } slot || Progress.GetBuilding(id) is not { } building || !PlayerResources.Instance!.SpendCoins(building.PurchasePrice))
            return false;
        Progress.SetEquippedBuildingInSlot(slot.GetSlotID(), id);
        Progress.LevelUpBuilding(id);
        slot.BuildingBuilt();
        return true;
    }

    public void BuildingPanelXButton()
    {
        Panels.ShowTownUI(true);
        Menu.TownCamera.ZoomBack(town: true);
    }

    public void BuildingBrowserXButton()
    {
        Menu.TownCamera.ZoomBack(town: true);
        selectedBuildingSlot = null;
        Panels.ShowTownUI(true);
    }

    public void BuildingsPanelBackButton()
    {
        if (buildingPreview)
            HideBuildingPreview();
        Panels.ShowTownUI(true);
        Menu.TownCamera.ZoomBack(town: true);
    }

    private void OpenFromList(ShopItem item)
    {
        _openedFromList = true;
        ShowBuildingPreview(item.Id).Forget(this);
        Panels.buildingBrowserPanel.SetActive(false);
        _buildingInfoPanel.SetInfo(item);
    }

    private void CloseInfoPanel()
    {
        if (_buildingInfoPanel.SelectedItem is { } item && !item.IsEquipped())
            HideBuildingPreview();
        if (_openedFromList)
        {
            ShowBuildingsList();
            _buildingInfoPanel.Object.SetActive(false);
        }
        else
        {
            BuildingBrowserXButton();
        }
        _openedFromList = false;
    }

    /// <summary>Opens the page of the bought building.</summary>
    private void ShowPurchase()
    {
        _openedFromList = false;
        buildingPreview = false;
        selectedBuildingSlot?.BuildingBuilt();
        Panels.OpenBuildingPanel(_buildingInfoPanel.SelectedItem!.Id);
    }
}
