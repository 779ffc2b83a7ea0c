using Tests.App;
using Tests.Battle;

namespace Tests.Town;

public class PurchasesInBattleTests
{
    private const int MachineGun = 1, TacticalStation = 0;

    private static MainMenuPanels Panels => RunningTown.Panels;

    /// <summary>Buys, equips, upgrades, evolves, places a building, plays a battle and returns, using only buttons and keys.</summary>
    [Fact]
    public void Purchases_are_present_in_the_battle_and_after_it()
    {
        using var town = new RunningTown(wave: 9, gold: 50_000, crystals: 60, prepare: () => ProgressManager.Weapons[MachineGun].Upgrades[1].PurchasePrice = 60);
        CannonEquipPanel equip = Panels.cannonEquipPanel.Get<CannonEquipPanel>()!;
        town.Click(RunningTown.Menu.turretSlots[1]);
        town.Click(Panels.cannonBrowserRect.AllInChildren<CannonBrowserElement>().Single(card => card.WeaponID() == MachineGun));
        town.Click(Panels.cannonPurchasePanel.Get<CannonPurchasePanel>()!.buyButton);
        for (int level = 1; level < 3; level++)
            town.Click(equip.levelUpButton, wait: 0.1f);
        town.Click(equip.promoteButton);
        town.Click(Panels.cannonPromotePanel.Get<CannonPromotionPanel>()!.rightUpgradeButton);
        town.Click(Panels.cannonEvolvePanel.Get<CannonEvolvePanel>()!.evolveButton);
        while (!Panels.mainMenuPanel.IsActive)
            town.Tap(Key.Escape);

        town.Tap(Key.Tab);
        town.Click(RunningTown.Menu.buildingSlots[4]);
        town.Click(Panels.buildingBrowserPanel.AllInChildren<MainGunListItemPresenter>().Single(card => card.Item!.Id == TacticalStation), wait: 2);
        town.Click(Panels.buildingBuyPanel.Get<ShopItemInfoUI>()!.purchase);
        town.Tap(Key.Escape);
        town.Tap(Key.Tab);

        town.Tap(Key.Enter);
        town.Game.RunUntilUncovered("GameScene");
        Assert.Equal("Triple Machine Gun", TurretSlot.Instances[1].GunInSlot()?.weapon.ItemName);
        town.Tap(Key.P);
        town.Click(RunningBattle.Find<PausePanel>().Exit);
        town.Game.RunUntilUncovered("MainScene");
        Assert.Equal("Triple Machine Gun", RunningTown.Menu.turretSlots[1].GunInSlot()?.weapon.ItemName);
        Assert.Equal((true, TacticalStation), (RunningTown.Menu.buildingSlots[4].Occupied, RunningTown.Menu.buildingSlots[4].BuildingID));
        Assert.Equal(0, ProgressManager.Instance.GetPlayerCrystals());
    }
}
