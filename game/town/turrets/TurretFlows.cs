/// <summary>Selects turret slots, previews turrets in them, and buys, upgrades, evolves and equips turrets.</summary>
/// <remarks>All templates are already loaded, so previews and changes are complete when the method returns.</remarks>
public sealed class TurretFlows : Component
{
    private const int None = -1;

    private int _idAfterPreview = None;

    public MenuTurretSlot? selectedSlot { get; private set; }

    /// <summary>True while the selected slot shows a turret that is not equipped there.</summary>
    public bool preview { get; private set; }

    private static ProgressManager Progress => ProgressManager.Instance;

    private static MainMenuPanels Panels => MainMenuPanels.Instance!;

    private MainMenu Menu => field ??= Object.Get<MainMenu>()!;

    // Selection and preview

    public void SelectSlot(MenuTurretSlot toSelect)
    {
        if (selectedSlot.Exists())
        {
            EndPreview();
            selectedSlot.Deselected();
        }
        selectedSlot = toSelect;
        toSelect.Selected(playSound: Menu.TownCamera.zoomed);
    }

    public void DeselectCurrentSlot()
    {
        if (selectedSlot.Exists())
            selectedSlot.Deselected();
        selectedSlot = null;
    }

    /// <summary>Shows a turret in the selected slot. The save does not change.</summary>
    /// <param name="equippedID">Id of the turret that is restored after the preview. -1: none.</param>
    /// <param name="previewID">Id of the turret to show.</param>
    public void ShowPreview(int equippedID, int previewID)
    {
        _idAfterPreview = equippedID;
        Preview(previewID, Menu.LoadWeapon(previewID));
    }

    /// <summary>Shows an evolution in the selected slot. During a preview, the turret to restore does not change.</summary>
    /// <param name="equippedID">Id of the turret that is restored after the preview. -1: none.</param>
    /// <param name="previewID">Id of the turret to show.</param>
    /// <param name="promotionID">0: left evolution. 1: right evolution.</param>
    public void ShowPreview(int equippedID, int previewID, int promotionID)
    {
        if (!preview)
            _idAfterPreview = equippedID;
        Preview(previewID, Menu.LoadItem(Progress.GetWeapon(previewID)!, promotionID));
    }

    /// <summary>Restores the turret of the selected slot.</summary>
    public void HidePreview()
    {
        preview = false;
        if (_idAfterPreview >= 0)
        {
            Fill(selectedSlot!, Menu.LoadWeapon(_idAfterPreview), _idAfterPreview, withoutParticle: true).Forget(this);
            return;
        }
        selectedSlot!.RemoveTurret();
        selectedSlot.SetGunID(None);
    }

    // Panels

    /// <summary>Opens the panel of the clicked card's turret, and previews the turret in the selected slot.</summary>
    public void ChooseCannonButton(CannonBrowserElement button)
    {
        int id = button.WeaponID();
        if (Progress.IsWeaponUnlocked(id))
            ShowCannonEquipPanel(id);
        else
            ShowCannonPurchasePanel(id);
        int inSlot = selectedSlot!.Occupied() ? selectedSlot.GunID() : None;
        if (inSlot != id)
            ShowPreview(inSlot, id);
    }

    public void ShowCannonEquipPanel(int gunID) => Open<CannonEquipPanel>(Panels.cannonEquipPanel).Init(gunID, selectedSlot!.GunID(), preview);

    public void ShowCannonPurchasePanel(int id) => Open<CannonPurchasePanel>(Panels.cannonPurchasePanel).Init(id);

    /// <summary>Opens the panel of the turret in the selected slot.</summary>
    public void QuickShowCannonEquipPanel()
    {
        EndPreview();
        Panels.ShowMainMenuUI(false);
        Panels.ShowCommandCenterUI(false);
        ShowCannonEquipPanel(selectedSlot!.GunID());
    }

    public void ShowCannonControlPanel() => Panels.OpenCannonBrowser();

    public void ShowCannonPromotePanel(int id) => Open<CannonPromotionPanel>(Panels.cannonPromotePanel).Init(id);

    public void ShowCannonDemotePanel(int id) => Open<CannonResetPanel>(Panels.cannonDemotePanel).Init(id);

    public void ShowCannonEvolvePanel(int weaponID, int promotionID)
    {
        Open<CannonEvolvePanel>(Panels.cannonEvolvePanel).Init(weaponID, promotionID);
        ShowPreview(selectedSlot!.GunID(), weaponID, promotionID);
    }

    // Equipping

    /// <summary>Equips a turret in the selected slot, and removes it from any other slot.</summary>
    /// <param name="gunID">Id of the turret.</param>
    /// <param name="slotID">Id of the selected slot.</param>
    public void EquipTurret(int gunID, int slotID)
    {
        MenuTurretSlot slot = selectedSlot!;
        int[] equipped = Progress.GetAllEquippedWeapons();
        for (int i = 0; i < equipped.Length; i++)
        {
            if (equipped[i] == gunID)
                Empty(Menu.turretSlots[i]);
        }
        Fill(slot, Menu.LoadWeapon(gunID), gunID, withoutParticle: false).Forget(this);
        Progress.SetEquippedGunInSlot(slotID, gunID);
    }

    public void EquipButton(int id)
    {
        EquipTurret(id, selectedSlot!.SlotID());
        preview = false;
    }

    /// <summary>Empties the selected slot and returns to the weapon list.</summary>
    public void UnEquipButton()
    {
        Empty(selectedSlot!);
        CannonEquipPanelXButton();
    }

    // Purchases: true on success. If money is missing, the window for it opens and nothing changes.

    public bool LevelUpCannon(int id)
    {
        if (!TownPurchases.LevelCannon(id))
            return false;
        selectedSlot!.GunLeveled();
        return true;
    }

    /// <summary>Buys the previewed turret, which stays in its slot.</summary>
    public bool BuyCannonButton(int id)
    {
        if (!TownPurchases.UnlockCannon(id))
            return false;
        preview = false;
        Progress.SetEquippedGunInSlot(selectedSlot!.SlotID(), id);
        selectedSlot.GunUpgraded();
        ShowCannonEquipPanel(id);
        return true;
    }

    /// <param name="weaponID">Id of the turret.</param>
    /// <param name="promotionID">0: left evolution. 1: right evolution.</param>
    public bool EvolveCannonButton(int weaponID, int promotionID)
    {
        if (!TownPurchases.EvolveCannon(weaponID, promotionID))
            return false;
        selectedSlot!.GunUpgraded();
        ShowChangedTurret(weaponID);
        return true;
    }

    /// <summary>Resets an evolved turret to its first form.</summary>
    public bool ResetCannonButton(int weaponID)
    {
        if (!TownPurchases.ResetCannon(weaponID))
            return false;
        selectedSlot!.TurretReset();
        ShowChangedTurret(weaponID);
        return true;
    }

    // Buttons that close a panel or return to another one

    public void CannonEquipPanelXButton() => BackTo(Panels.cannonBrowserPanel);

    public void CannonPurchasePanelXButton() => BackTo(Panels.cannonBrowserPanel);

    public void CannonEvolvePanelXButton() => BackTo(Panels.cannonPromotePanel);

    public void PromotePanelXButton() => Open(Panels.cannonEquipPanel);

    public void CannonBrowserXButton() => ControlPanelBackButton();

    public void ControlPanelBackButton()
    {
        Panels.ShowControlPanelUI(false);
        Panels.ShowMainMenuUI(true);
        Menu.TownCamera.ZoomBack(town: false);
    }

    public void NotEnoughPanelXButton() => Panels.ShowNotEnoughPanel(false, false);

    /// <summary>Shows one of the turret panels and hides the others.</summary>
    private static void Open(SceneObject panel)
    {
        Panels.ShowControlPanelUI(true);
        panel.SetActive(true);
    }

    private static T Open<T>(SceneObject panel) where T : Component
    {
        Open(panel);
        return panel.Get<T>()!;
    }

    private static void Empty(MenuTurretSlot slot)
    {
        slot.RemoveTurret();
        slot.SetGunID(None);
        Progress.SetEquippedGunInSlot(slot.SlotID(), None);
    }

    private static async Task Fill(MenuTurretSlot slot, Task<Template?> loading, int id, bool withoutParticle)
    {
        if (await loading is not { } template)
            return;
        slot.SetTurret(template, withoutParticle);
        slot.SetGunID(id);
    }

    private void Preview(int id, Task<Template?> loading)
    {
        preview = true;
        Fill(selectedSlot!, loading, id, withoutParticle: true).Forget(this);
    }

    private void BackTo(SceneObject panel)
    {
        Open(panel);
        EndPreview();
    }

    private void EndPreview()
    {
        if (preview)
            HidePreview();
    }

    /// <summary>Equips an evolved or reset turret again, and returns to its panel.</summary>
    private void ShowChangedTurret(int id)
    {
        EquipButton(id);
        ShowCannonEquipPanel(id);
    }
}
