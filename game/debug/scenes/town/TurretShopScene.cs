/// <summary>The town with turrets in all states. The test also calls commands that no button uses.</summary>
public sealed class TurretShopScene : TownSceneBase
{
    private const int Cannon = 0, MachineGun = 1, Shotgun = 2, Crossbow = 3, Mortar = 5;

    public override IEnumerable<View> Views =>
    [
        View("badges"),
        View("list", EmptySlot),
        View("purchase", EmptySlot, () => Card(Crossbow)),
        View("locked", EmptySlot, () => Card(Mortar)),
        View("equip", EmptySlot, () => Card(Cannon)),
        View("unequip", () => Menu.turretSlots[0]),
        View("promotable", () => Menu.turretSlots[1]),
        View("skill", () => Menu.turretSlots[0], () => Equip.Info.infoButton),
        View("promote", () => Menu.turretSlots[1], () => Equip.promoteButton),
        View("evolve", () => Menu.turretSlots[1], () => Equip.promoteButton, () => Panels.cannonPromotePanel.Get<CannonPromotionPanel>()!.rightUpgradeButton),
        View("reset", () => Menu.turretSlots[2], () => Equip.promoteButton),
    ];

    private static CannonEquipPanel Equip => Panels.cannonEquipPanel.Get<CannonEquipPanel>()!;

    public override IEnumerator<Wait> Steps()
    {
        yield return Wait.Until(() => IsOpen);
        Menu.TurretFlows.ShowCannonControlPanel();
        Check(Panels.cannonBrowserPanel.IsActive, "The weapon list opens.");
        Menu.TurretFlows.ControlPanelBackButton();

        Menu.CommandCenterFlows.ShowCommandCenterPanel();
        Check(Panels.commandCenterPanel.IsActive && !Panels.mainMenuPanel.IsActive, "The shop of the main building replaces the menu.");
        Menu.CommandCenterPanelXButton();
        Check(!Panels.commandCenterPanel.IsActive && Panels.mainMenuPanel.IsActive, "The menu returns.");

        ShopSkill skill = ProgressManager.Skills[0];
        Check(TownPurchases.UnlockSkill(skill.Id) && Menu.CommandCenterFlows.LevelUpSkill(skill.Id) && skill.CurrentLevel == 2, "A skill is bought and improved.");
        ProgressManager.Instance.SetPlayerCoins(0);
        Check(!Menu.CommandCenterFlows.LevelUpSkill(skill.Id), "Without gold the skill cannot be improved.");
        yield return Wait.Seconds(0.5f);
        Check(WindowManager.Utility.IsTopmostWindow(WindowHandlers.NotEnought), "A window for missing gold opens.");
        Menu.TurretFlows.NotEnoughPanelXButton();
        yield return Wait.Seconds(0.5f);
        Check(!WindowManager.Utility.IsAnyWindowOpened, "The window closes, and there was only one.");
    }

    protected override Task Open()
    {
        IReadOnlyList<ShopWeapon> turrets = ProgressManager.Weapons;
        Loadout.EquipTurret(turrets[Cannon], slot: 0, level: 3);
        Loadout.EquipTurret(turrets[MachineGun], slot: 1, level: 10);
        Loadout.EquipTurret(turrets[Shotgun].Upgrades[1], slot: 2, level: 14);
        return Towns.Open(wave: 9, gold: 12_345, crystals: 140);
    }

    private static EngineObject EmptySlot() => Menu.turretSlots[3];

    private static CannonBrowserElement Card(int turret) => Panels.cannonBrowserRect.AllInChildren<CannonBrowserElement>().Single(card => card.WeaponID() == turret);
}
