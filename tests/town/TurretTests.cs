using Tests.App;
using Tests.Battle;

namespace Tests.Town;

public class TurretTests
{
    private const int Cannon = 0, MachineGun = 1, Crossbow = 3, None = -1;

    private static ProgressManager Progress => ProgressManager.Instance;

    private static Inventory Inventory => Progress.StorageContainer.Inventory;

    private static CannonEquipPanel EquipPanel => RunningTown.Panels.cannonEquipPanel.Get<CannonEquipPanel>()!;

    private static CannonPurchasePanel PurchasePanel => RunningTown.Panels.cannonPurchasePanel.Get<CannonPurchasePanel>()!;

    private static CannonEvolvePanel EvolvePanel => RunningTown.Panels.cannonEvolvePanel.Get<CannonEvolvePanel>()!;

    private static CannonPromotionPanel PromotionPanel => RunningTown.Panels.cannonPromotePanel.Get<CannonPromotionPanel>()!;

    private static CannonResetPanel ResetPanel => RunningTown.Panels.cannonDemotePanel.Get<CannonResetPanel>()!;

    private static (string? Shown, int Saved)[] Slots =>
        [.. RunningTown.Menu.turretSlots.Select((slot, i) => (slot.GunInSlot()?.weapon.ItemName, Progress.GetEquippedGunInSlot(i)))];

    [Fact]
    public void A_new_player_previews_buys_and_upgrades_a_turret_and_has_it_in_battle()
    {
        using var town = new RunningTown(wave: 3, gold: 420, prepare: () =>
        {
            ProgressManager.Weapons[MachineGun].SetPrices(300, 120, 250);
            ProgressManager.Weapons[MachineGun].Set(new { BaseDamage = 1.9f, DamageGrowth = 2.4f, HitsPerShot = 7, HitsPerSecond = 7.2f });
        });
        town.Click(RunningTown.Menu.turretSlots[2]);
        List<CannonBrowserElement> cards = RunningTown.Panels.cannonBrowserRect.AllInChildren<CannonBrowserElement>();
        Assert.Equal(["Cannon", "Machine Gun"], cards.Where(card => card.Card.buyIcon.IsActive).Select(card => card.Card.nameText.Text));
        Assert.Equal(ProgressManager.Weapons.Count - 2, cards.Count(card => card.Card.lockIcon.IsActive));

        town.Click(Card(MachineGun));
        Assert.Equal(("Machine Gun", None), Slots[2]);
        town.Tap(Key.Escape);
        Assert.Equal((null, None), Slots[2]);
        Assert.True(RunningTown.Panels.cannonBrowserPanel.IsActive);

        town.Click(Card(MachineGun));
        Assert.Equal("Buy\n<sprite=0>300", PurchasePanel.weaponPriceText.Text);
        town.Click(PurchasePanel.buyButton);
        Assert.Equal((("Machine Gun", MachineGun), 120, 1), (Slots[2], Progress.GetPlayerCoins(), Progress.GetWeaponLevel(MachineGun)));
        Assert.Equal(("4.3 × 7", "+2.4"), (EquipPanel.Info.damageDisplay.valueText.Text, EquipPanel.Info.damageDisplay.upgradeText.Text));
        Assert.Equal(("31", "+17"), (EquipPanel.Info.DamagePerSecond.valueText.Text, EquipPanel.Info.DamagePerSecond.upgradeText.Text));

        town.Click(EquipPanel.levelUpButton);
        Assert.Equal(("6.7 × 7", "Level 2", "Level Up\n<sprite=0>250"), (EquipPanel.Info.damageDisplay.valueText.Text, EquipPanel.Info.levelText.Text, EquipPanel.cannonLevelUpText.Text));
        town.Tap(Key.Enter);
        Assert.Contains("gold", NotEnough!.infoText.Text, StringComparison.Ordinal);
        town.Tap(Key.Escape);
        Assert.Equal((null, true, "Level 2", 0), (NotEnough, EquipPanel.Object.IsActive, EquipPanel.Info.levelText.Text, Progress.GetPlayerCoins()));

        town.Tap(Key.Escape);
        town.Tap(Key.Escape);
        town.Tap(Key.Enter);
        town.Game.RunUntilUncovered("GameScene");
        Assert.Equal([null, null, "Machine Gun", null, null], TurretSlot.Instances.Select(slot => slot.GunInSlot()?.weapon.ItemName));
        town.Tap(Key.P);
        town.Click(RunningBattle.Find<PausePanel>().Exit);
        town.Game.RunUntilUncovered("MainScene");
        Assert.Equal(("Machine Gun", MachineGun), Slots[2]);
    }

    [Fact]
    public void Every_turret_can_be_bought_and_upgraded_and_remains_in_the_slot()
    {
        using var town = new RunningTown(wave: 100, gold: 10_000_000);
        town.Click(RunningTown.Menu.turretSlots[2]);
        for (int id = 0; id < ProgressManager.Weapons.Count; id++)
        {
            Card(id).Object.Get<Button>()!.Click();              // it may be outside the visible part of the list
            town.Game.Run(0.1f);
            town.Click(PurchasePanel.buyButton, wait: 0.4f);
            town.Click(EquipPanel.levelUpButton, wait: 0.1f);
            Assert.Equal(((Progress.GetWeapon(id)!.ItemName, id), 2), (Slots[2], Progress.GetWeaponLevel(id)));
            town.Tap(Key.Escape, wait: 0.1f);
        }
    }

    [Fact]
    public void The_descriptions_of_all_turrets_fit_into_their_panel()
    {
        using var town = new RunningTown(prepare: () => Own(Cannon, slot: 0));
        town.Click(RunningTown.Menu.turretSlots[0]);
        foreach (ShopWeapon form in ProgressManager.Weapons.SelectMany(turret => turret.Upgrades.Prepend(turret)))
        {
            EquipPanel.Info.Show(form, level: 40, withNextLevel: true);
            Assert.All([EquipPanel.Info.turretDescriptionText, EquipPanel.Info.skillDescriptionText], text => Assert.InRange(text.Measure().Y, 1, text.Area.Size.Y));
        }
    }

    [Fact]
    public void A_preview_ends_when_another_slot_is_selected_and_the_turret_of_the_slot_has_none()
    {
        using var town = new RunningTown(gold: 1000, prepare: () => Own(Cannon, slot: 0));
        town.Click(RunningTown.Menu.turretSlots[0]);
        town.Click(EquipPanel.Info.Object.FindDepthFirst("Close")!);
        town.Click(Card(Cannon));
        Assert.Equal((false, true), (RunningTown.Menu.TurretFlows.preview, EquipPanel.unequipButton.Object.IsActive));

        town.Tap(Key.Escape);
        town.Click(Card(MachineGun));
        Assert.Equal(("Machine Gun", Cannon), Slots[0]);
        town.Click(RunningTown.Menu.turretSlots[3]);
        Assert.Equal([("Cannon", Cannon), (null, None), (null, None), (null, None), (null, None)], Slots);

        town.Click(RunningTown.Menu.turretSlots[0]);
        town.Tap(Key.Escape);
        town.Click(Card(MachineGun));
        town.Click(PurchasePanel.buyButton);
        Assert.Equal(("Machine Gun", MachineGun), Slots[0]);
        Assert.False(Progress.IsWeaponEquipped(Cannon));
    }

    [Fact]
    public void A_turret_leaves_its_slot_when_it_is_equipped_in_another_one()
    {
        using var town = new RunningTown(prepare: () => Own(Cannon, slot: 0));
        town.Click(RunningTown.Menu.turretSlots[3]);
        town.Click(Card(Cannon));
        town.Click(EquipPanel.equipButton);
        Assert.Equal([(null, None), (null, None), (null, None), ("Cannon", Cannon), (null, None)], Slots);

        town.Click(EquipPanel.unequipButton);
        Assert.Equal((null, None), Slots[3]);
        Assert.True(RunningTown.Panels.cannonBrowserPanel.IsActive);
    }

    [Fact]
    public void An_evolution_is_previewed_before_its_purchase_and_the_first_reset_is_free()
    {
        using var town = new RunningTown(crystals: 169, prepare: () =>
        {
            ShopWeapon gun = ProgressManager.Weapons[MachineGun], evolution = gun.Upgrades[1];
            gun.Set(new { BaseHealth = 195f, HealthGrowth = 95f });
            evolution.Set(new { BaseHealth = 300f, HealthGrowth = 140f, PurchasePrice = 60 });
            Own(MachineGun, slot: 1, level: 10);
        });
        town.Click(RunningTown.Menu.turretSlots[1]);
        Evolve();
        Assert.Equal(("Triple Machine Gun", 109), (Slots[1].Shown, Progress.GetPlayerCrystals()));

        town.Click(EquipPanel.promoteButton);
        Assert.Equal("Reset", ResetPanel.priceText.Text);
        town.Click(ResetPanel.resetButton);
        Assert.Equal(("Machine Gun", 109), (Slots[1].Shown, Progress.GetPlayerCrystals()));

        Evolve();
        town.Click(EquipPanel.promoteButton);
        Assert.Equal("Reset\n <sprite=0> 50", ResetPanel.priceText.Text);
        town.Click(ResetPanel.resetButton);
        Assert.Contains("crystals", NotEnough!.infoText.Text, StringComparison.Ordinal);
        Assert.Equal(("Triple Machine Gun", 49), (Slots[1].Shown, Progress.GetPlayerCrystals()));

        void Evolve()
        {
            town.Click(EquipPanel.promoteButton);
            town.Click(PromotionPanel.rightUpgradeButton);
            Assert.Equal(("Triple Machine Gun", MachineGun, "Upgrade\n<sprite=0>60"), (Slots[1].Shown, Slots[1].Saved, EvolvePanel.evolvePriceText.Text));
            Assert.Equal(("Health (now <color=yellow>1145</color>)", "1700"), (EvolvePanel.Info.healthDisplay.NameText.Text, EvolvePanel.Info.healthDisplay.valueText.Text));
            town.Tap(Key.Escape);
            Assert.Equal("Machine Gun", Slots[1].Shown);
            town.Click(PromotionPanel.rightUpgradeButton);
            town.Click(EvolvePanel.evolveButton);
        }
    }

    [Theory]
    [InlineData("buy", CurrencyType.Gold, 500)]
    [InlineData("level 3 to 4", CurrencyType.Gold, 450)]
    [InlineData("evolve", CurrencyType.Crystal, 60)]
    [InlineData("evolve to the present form", CurrencyType.Crystal, 0)]
    [InlineData("first reset", CurrencyType.Crystal, 0)]
    [InlineData("second reset", CurrencyType.Crystal, 50)]
    [InlineData("main building", CurrencyType.Gold, 160)]
    public void A_purchase_costs_its_price_and_changes_nothing_without_enough_money(string purchase, CurrencyType currency, int price)
    {
        using var town = new RunningTown(wave: 20, gold: 5000, crystals: 500, prepare: () =>
        {
            ProgressManager.Weapons[Crossbow].SetPrices(500, 120);
            ProgressManager.Weapons[MachineGun].SetPrices(300, 120, 250, 450);
            ProgressManager.Weapons[MachineGun].Upgrades.ForEach(evolution => evolution.PurchasePrice = 60);
            Progress.PrefabsProvider.MainBuilding.SetPrices(0, 160);
            Own(MachineGun, slot: 1, level: 3);
            Progress.PromoteWeapon(MachineGun, 2);
            Inventory.Weapons[MachineGun].FreeResetUsed.Value = purchase == "second reset";
        });
        town.Click(RunningTown.Menu.turretSlots[1]);
        if (price > 0)
        {
            Progress.SaveResources(currency == CurrencyType.Gold ? price - 1 : 5000, currency == CurrencyType.Crystal ? price - 1 : 500);
            string before = Save();
            Assert.False(Buy());
            town.Game.Run(0.5f);
            Assert.Contains(currency == CurrencyType.Gold ? "gold" : "crystals", NotEnough!.infoText.Text, StringComparison.Ordinal);
            Assert.Equal(before, Save());
        }
        Progress.SaveResources(5000, 500);
        Assert.True(Buy());
        Assert.Equal((currency == CurrencyType.Gold ? 5000 - price : 5000, currency == CurrencyType.Crystal ? 500 - price : 500), (Progress.GetPlayerCoins(), Progress.GetPlayerCrystals()));

        bool Buy() => purchase switch
        {
            "buy" => RunningTown.Menu.TurretFlows.BuyCannonButton(Crossbow),
            "level 3 to 4" => RunningTown.Menu.TurretFlows.LevelUpCannon(MachineGun),
            "evolve" => RunningTown.Menu.TurretFlows.EvolveCannonButton(MachineGun, 1),
            "evolve to the present form" => RunningTown.Menu.TurretFlows.EvolveCannonButton(MachineGun, 0),
            "main building" => RunningTown.Menu.LevelUpMainBuilding(),
            _ => RunningTown.Menu.TurretFlows.ResetCannonButton(MachineGun),
        };

        string Save() => $"{Progress.GetPlayerCoins()} {Progress.GetPlayerCrystals()} {string.Join(' ', Inventory.Query<IObservableProperty>().Select(property => property.Value))}";
    }

    [Fact]
    public void A_second_click_on_the_selected_turret_fires_one_test_shot()
    {
        using var town = new RunningTown(prepare: () => Own(Cannon, slot: 0));
        int before = Shots();
        town.Click(RunningTown.Menu.turretSlots[0]);
        Assert.Equal(before, Shots());
        town.Click(RunningTown.Menu.turretSlots[0], wait: 0.1f);
        town.Click(RunningTown.Menu.turretSlots[0], wait: 0.1f);
        Assert.Equal(before + 1, Shots());

        static int Shots() => Game.Current.Scenes.Active.AllInChildren<Projectile>().Count;
    }

    [Fact]
    public void Badges_over_empty_slots_disappear_after_the_new_turret_has_been_viewed()
    {
        using var town = new RunningTown(wave: 3, prepare: () => EmptySlotShopIndicator.SetSeen(ProgressManager.Weapons[Cannon]));
        town.Game.Run(0.3f);
        Assert.Equal([true, true, true, true, true], Badges());
        town.Click(RunningTown.Menu.turretSlots[4]);
        Assert.Equal([false, false, false, false, false], Badges());
        town.Tap(Key.Escape);
        Assert.Equal([true, true, true, true, true], Badges());

        RunningTown.Menu.turretSlots[0].SetTurret(ProgressManager.Weapons[Cannon].ShopData.PrefabsReferences[0]);
        town.Game.Run(0.3f);
        Assert.Equal([false, true, true, true, true], Badges());

        town.Click(RunningTown.Menu.turretSlots[4]);
        town.Click(Card(MachineGun));
        town.Tap(Key.Escape);
        town.Tap(Key.Escape);
        Assert.Equal([false, false, false, false, false], Badges());

        static IEnumerable<bool> Badges() => RunningTown.Menu.turretSlots.Select(slot => slot.Object.GetInChildren<EmptySlotShopIndicator>()!.Sign.IsActive);
    }

    private static CannonNotEnoughPanel? NotEnough => WindowManager.Utility.GetWindowIfOpened(WindowHandlers.NotEnought);

    private static CannonBrowserElement Card(int turret) =>
        RunningTown.Panels.cannonBrowserRect.AllInChildren<CannonBrowserElement>().Single(card => card.WeaponID() == turret);

    private static void Own(int turret, int slot, int level = 1) => Loadout.EquipTurret(ProgressManager.Weapons[turret], slot, level);
}
