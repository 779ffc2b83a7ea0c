namespace Tests.Town;

public class ShopBadgeTests
{
    private static ProgressManager Progress => ProgressManager.Instance;

    /// <summary>The next level of the main building costs 160 gold, and that of its gun 100.</summary>
    [Theory]
    [InlineData(99, false)]
    [InlineData(100, true)]
    public void The_main_building_has_a_badge_when_its_next_level_or_that_of_a_gun_can_be_paid(int gold, bool isShown)
    {
        using var town = new RunningTown(gold: gold, prepare: static () =>
        {
            Progress.PrefabsProvider.MainBuilding.SetPrices(0, 160);
            ProgressManager.MainWeapons[0].SetPrices(0, 100);
        });
        Assert.Equal(isShown, HasBadge(RunningTown.Menu.mainBuilding));
        Progress.SetPlayerCoins(isShown ? 0 : 160);
        Assert.Equal(!isShown, HasBadge(RunningTown.Menu.mainBuilding));
    }

    /// <summary>From level 2 on, an evolution of the Cannon costs 60 crystals.</summary>
    [Theory]
    [InlineData(2, 60, 0, true)]
    [InlineData(2, 59, 0, false)]
    [InlineData(1, 60, 0, false)]
    [InlineData(2, 60, 1, false)]
    public void A_turret_has_a_badge_when_an_evolution_can_be_paid(int level, int crystals, int form, bool isShown)
    {
        using var town = new RunningTown(gold: 0, crystals: crystals, prepare: () =>
        {
            ProgressManager.Weapons[0].Upgrades.ForEach(evolution => evolution.PurchasePrice = 60);
            Loadout.EquipTurret(TurretRange.FormsOf(0)[form], slot: 2, level);
        });
        Assert.Equal(isShown, RunningTown.Menu.turretSlots[2].GunInSlot()!.Object.GetInChildren<PromotionIndicator>(withInactive: true)!.Object.IsSwitchedOn);
    }

    [Fact]
    public void A_badge_disappears_when_its_slot_is_selected_and_returns_after_a_battle()
    {
        using var town = new RunningTown(gold: 50_000, prepare: static () =>
        {
            Inventory inventory = Progress.StorageContainer.Inventory;
            ShopBuilding mine = ProgressManager.Buildings.OfType<ShopGoldMine>().Single();
            inventory.Buildings[mine.Id].Level.Value = 2;
            mine.TryEquipReplace(3);
            Progress.UnlockWeapon(0);
            inventory.Weapons[0].Level.Value = 5;
            Progress.PromoteWeapon(0, 3);
            Progress.SetEquippedGunInSlot(2, 0);
        });
        Assert.Equal((true, true, true), Badges());
        town.Click(RunningTown.Menu.turretSlots[2]);
        RunningTown.Menu.TurretFlows.ShowPreview(equippedID: 0, previewID: 1);
        town.Tap(Key.Escape);
        town.Tap(Key.Escape);
        town.Click(RunningTown.Panels.toTownButton);
        town.Click(RunningTown.Menu.buildingSlots[3]);
        Assert.Equal((false, false, false), Badges());
        Progress.SetPlayerCoins(60_000);
        Assert.Equal((false, false, false), Badges());

        Load("MainScene");
        Assert.Equal((true, false, false), Badges());
        Load("GameScene");
        Load("MainScene");
        Assert.Equal((true, true, true), Badges());

        static (bool Turret, bool Building, bool Button) Badges() =>
            (HasBadge(RunningTown.Menu.turretSlots[2].GunInSlot()!), HasBadge(RunningTown.Menu.buildingSlots[3]), HasBadge(RunningTown.Panels.toTownButton));

        void Load(string scene)
        {
            Task loading = SceneLoader.Instance.LoadSceneAsync(scene);
            while (!loading.IsCompleted)
                town.Game.RunFrames();
            town.Game.Run(1);
        }
    }

    /// <summary>After wave 5 the Gold Mine can be bought for 300 gold. The Tactical Station is already placed.</summary>
    [Theory]
    [InlineData(299, false)]
    [InlineData(300, true)]
    public void Rocks_have_a_badge_while_a_building_can_be_placed(int gold, bool isShown)
    {
        using var town = new RunningTown(gold: gold, prepare: static () =>
        {
            ShopGoldMine mine = ProgressManager.Buildings.OfType<ShopGoldMine>().Single();
            mine.PurchasePrice = 300;
            mine.ShopData.Set(new { MinWaveToUnlock = new OptionalField<int>(5) });
            Loadout.Equip(ProgressManager.Coc!);
        });
        Assert.All(
            RunningTown.Menu.buildingSlots.Where(slot => !slot.Occupied),
            slot => Assert.Equal(isShown, slot.Object.GetInChildren<BuildingPlotIndicator>(withInactive: true)!.Object.IsSwitchedOn));
    }

    [Fact]
    public void Badges_are_hidden_during_a_tutorial()
    {
        using var town = new RunningTown(gold: 1000);
        ITutorialScenario tutorial = Progress.TutorialCollection!.WaveProgressWaindow;
        Orvane.Duskmere.TutorialRunnerSingletonAdapter.Instance.Run(tutorial);
        Assert.False(HasBadge(RunningTown.Menu.mainBuilding));
        tutorial.CancelTutorial();
        town.Game.RunFrames(2);
        Assert.True(HasBadge(RunningTown.Menu.mainBuilding));
    }

    [Fact]
    public void A_group_is_visible_while_any_of_its_badges_is()
    {
        using var town = new RunningTown(gold: 1000);
        List<ShopIndicatorBase> badges = [];
        ShopIndicatorsGroup group = RunningTown.Panels._ui.AddChild("Group").Add(new ShopIndicatorsGroup { _items = badges });
        badges.Add(group);
        group.UpdateVisibility();
        Assert.False(group.Object.IsActive);
        badges.Add(Badge(RunningTown.Menu.mainBuilding));
        group.UpdateVisibility();
        Assert.True(group.Object.IsActive);
        badges[1].Hide();
        group.UpdateVisibility();
        Assert.False(group.Object.IsActive);
    }

    private static ShopProductIndicator Badge(EngineObject place) => place.Object.GetInChildren<ShopProductIndicator>(withInactive: true)!;

    private static bool HasBadge(EngineObject place) => Badge(place).Object.IsSwitchedOn;
}
