/// <summary>Selects turret slots, previews turrets in them, and buys, levels, evolves and equips turrets.</summary>
public sealed class TurretFlows : Component
{
    public MenuTurretSlot? selectedSlot { get; private set; }

    /// <summary>The selected slot shows a turret that is not equipped there.</summary>
    public bool preview { get; private set; }

    private MainMenu Menu => field ??= Object.Get<MainMenu>()!;

    public void SelectSlot(MenuTurretSlot toSelect)
    {
        DeselectCurrentSlot();
        selectedSlot = toSelect;
        toSelect.Selected(Menu.TownCamera.zoomed);
    }

    public void DeselectCurrentSlot()
    {
        if (selectedSlot.Exists())
            selectedSlot.Deselected();
        selectedSlot = null;
    }

    public void HidePreview() => preview = false;

    public void QuickShowCannonEquipPanel() { }

    public bool LevelUpMainBuilding() => false;

    public bool PurchaseCoinsForCrystals(int coins, int crystals) => false;

    public void CannonBrowserXButton()
    {
        DeselectCurrentSlot();
        ControlPanelBackButton();
    }

    public void ControlPanelBackButton()
    {
        MainMenuPanels.Instance!.ShowControlPanelUI(false);
        MainMenuPanels.Instance.ShowMainMenuUI(true);
        Menu.TownCamera.ZoomBack(town: false);
    }

    public void CommandCenterPanelXButton()
    {
        MainMenuPanels.Instance!.ShowCommandCenterUI(false);
        MainMenuPanels.Instance.ShowMainMenuUI(true);
        Menu.TownCamera.ZoomBack(town: false);
    }
}
