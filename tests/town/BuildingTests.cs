using Tests.App;

namespace Tests.Town;

public class BuildingTests
{
    private static ShopItemInfoUI Info => RunningTown.Panels.buildingBuyPanel.Get<ShopItemInfoUI>()!;

    private static MainGunListItemPresenter[] Cards => [.. RunningTown.Panels.buildingBrowserPanel.AllInChildren<MainGunListItemPresenter>()];

    private static BuildingSlot Slot => RunningTown.Menu.buildingSlots[4];

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_building_is_previewed_in_its_slot_and_remains_if_it_is_bought_or_placed(bool isOwned)
    {
        using var town = OpenSlot();
        if (isOwned)
            ProgressManager.Instance.LevelUpBuilding(0);
        Assert.Equal(9, Cards.Length);
        Choose(town, "Tactical Station", wait: 2);
        Assert.Equal("tactical-station-10", Assert.Single(Slot.buildingHolder.Children.ToArray()).Name);
        town.Tap(Key.Escape, wait: 2);
        Assert.StartsWith("rock", Assert.Single(Slot.buildingHolder.Children.ToArray()).Name, StringComparison.Ordinal);
        Assert.Equal((false, 9, false), (Slot.Occupied, Cards.Length, ProgressManager.Instance.IsBuildingEquipped(0)));

        Choose(town, "Tactical Station", wait: 2);
        town.Click(isOwned ? Info.equip : Info.purchase);
        Assert.Equal("Level 1/20", Info.levelText.Text);
        town.Tap(Key.Escape);
        Assert.Equal(0, Slot.BuildingID);
        Assert.True(RunningTown.Panels.toBaseButton.IsActive);
        town.Click(RunningTown.Menu.buildingSlots[0]);
        Assert.DoesNotContain(Cards, card => card.Item!.ItemName == "Tactical Station");

        SceneLoader.Instance.LoadSceneAsync("MainScene").Forget();
        town.Game.Run(4);
        Assert.Equal("tactical-station-1", Slot.BuildingInSlot!.Object.Name);
    }

    [Fact]
    public void Every_building_can_be_bought_and_upgraded()
    {
        using var town = new RunningTown(wave: 100, gold: 10_000_000, crystals: 100_000);
        town.Click(RunningTown.Panels.toTownButton);
        foreach (BuildingSlot slot in RunningTown.Menu.buildingSlots)
        {
            town.Click(slot);
            Cards[0].Object.Get<Button>()!.Click();
            town.Game.Run(0.1f);
            ShopItem building = Info.SelectedItem!;
            town.Click(Info.purchase);
            List<Toggle> tabs = RunningTown.Panels.townPanel.AllInChildren<Toggle>();
            if (tabs.Count > 0)                                  // a building with items opens its page, whose first tab is that of the building
                town.Click(tabs[0]);
            town.Click(RunningTown.Panels.townPanel.AllInChildren<ShopItemInfoUI>().Single().upgrade);
            Assert.True(building.CurrentLevel == 2 && slot.Occupied, $"{building.ItemName} has level {building.CurrentLevel}.");
            town.Tap(Key.Escape);
        }
        Assert.All(ProgressManager.Buildings, building => Assert.True(building.IsEquipped()));
    }

    [Theory]
    [InlineData(1024, 768)]
    [InlineData(1280, 720)]
    public void The_close_button_is_at_the_same_position_for_all_buildings(int width, int height)
    {
        using var town = new RunningTown(wave: 100, prepare: () =>
        {
            Game.Current.Window.Resize(width, height);
            foreach ((int slot, ShopBuilding building) in ProgressManager.Buildings.Index())
            {
                ProgressManager.Instance.SetEquippedBuildingInSlot(slot, building.Id);
                Loadout.SetLevel(building, 1);
            }
        });
        town.Click(RunningTown.Panels.toTownButton, wait: 2);
        var positions = new List<Vector2>();
        foreach (BuildingSlot slot in RunningTown.Menu.buildingSlots)
        {
            town.Click(slot, wait: 1);
            positions.Add(Vector2.Round(Assert.Single(RunningTown.Panels.townPanel.AllInChildren<Button>(), button => button.Object.Name == "Close").Area.ScreenRect.Center));
            town.Tap(Key.Escape, wait: 1);
        }
        Assert.Equal((9, 1), (positions.Count, positions.Distinct().Count()));
    }

    /// <summary>Buildings with a general panel and those with a page of their own.</summary>
    [Theory]
    [InlineData("Gold Mine", 8, "gold-mine-1")]
    [InlineData("Gold Mine", 9, "gold-mine-2")]
    [InlineData("Laboratory", 19, "laboratory-3")]
    public void An_upgrade_shows_the_new_model_at_once(string name, int level, string model)
    {
        ShopBuilding building = null!;
        using var town = new RunningTown(wave: 100, gold: 10_000_000, prepare: () =>
        {
            building = ProgressManager.Buildings.Single(item => item.ItemName == name);
            ProgressManager.Instance.SetEquippedBuildingInSlot(4, building.Id);
            Loadout.SetLevel(building, level);
        });
        town.Click(RunningTown.Panels.toTownButton, wait: 2);
        town.Click(Slot, wait: 1);
        if (RunningTown.Panels.townPanel.AllInChildren<Toggle>() is [Toggle firstTab, ..])
            town.Click(firstTab);
        town.Click(RunningTown.Panels.townPanel.AllInChildren<ShopItemInfoUI>().Single().upgrade);
        Assert.Equal((level + 1, model), (building.CurrentLevel, Assert.Single(Slot.buildingHolder.Children.ToArray()).Name));
    }

    /// <summary>The old model disappears within 0.6 s, then the new building lands within 0.6 s.</summary>
    [Theory]
    [InlineData(0.3f)]
    [InlineData(0.9f)]
    public void If_two_buildings_are_chosen_quickly_the_last_one_is_shown(float wait)
    {
        using var town = OpenSlot();
        Choose(town, "Tactical Station", wait);
        town.Tap(Key.Escape, wait: 0.1f);
        Choose(town, "Gold Mine", wait: 3);
        Assert.StartsWith("gold-mine", Assert.Single(Slot.buildingHolder.Children.ToArray()).Name, StringComparison.Ordinal);
        town.Tap(Key.Escape, wait: 0.1f);
        town.Tap(Key.Escape, wait: 3);
        Assert.StartsWith("rock", Assert.Single(Slot.buildingHolder.Children.ToArray()).Name, StringComparison.Ordinal);
    }

    /// <summary>The player buys while the old model is still disappearing.</summary>
    [Fact]
    public void A_quick_purchase_plays_its_effect_once_the_building_has_landed()
    {
        using var town = OpenSlot(gold: 10_000);
        Choose(town, "Gold Mine", wait: 0.2f);
        town.Click(Info.purchase, wait: 0.4f);
        town.Game.RunUntil(() => GoldMine.Instance is { buildParticle.IsPlaying: true });
        Assert.Single(Slot.buildingHolder.Children.ToArray());          // the rock stays until the building has landed
    }

    [Theory]
    [InlineData(249, false, 249, 0)]
    [InlineData(1000, true, 600, 1)]
    public void A_building_can_be_bought_without_its_panel(int gold, bool isBought, int left, int level)
    {
        using var town = OpenSlot(gold);
        ShopBarracks barracks = ProgressManager.Buildings.OfType<ShopBarracks>().Single();
        barracks.SetPrices(250, 150);
        Assert.Equal(isBought, RunningTown.Menu.BuildingFlows.UnlockBuilding(barracks.Id));
        Assert.Equal((left, level, isBought), (ProgressManager.Instance.GetPlayerCoins(), barracks.CurrentLevel, barracks.IsEquipped(4)));
    }

    [Fact]
    public void A_mine_fills_with_time_and_pays_the_displayed_amount()
    {
        using var town = OpenSlot(gold: 300);
        ShopGoldMine mine = ProgressManager.Buildings.OfType<ShopGoldMine>().Single();
        mine.PurchasePrice = 300;
        mine.Set(new { BaseResourcePerHour = 100f, RphGrowth = 50f, ResourcesCapacityGrowth = 4f, CollectThreshold = 50, InitialResources = 100 });
        Choose(town, "Gold Mine", wait: 2);
        town.Click(Info.purchase);
        Assert.Equal("100/600", Stored());
        town.Game.Clock.DateShift += TimeSpan.FromHours(2);
        town.Game.Run(1.1f);
        Assert.Equal("400/600", Stored());
        town.Click(Info.collect);
        Assert.Equal((400, "0/600", false), (ProgressManager.Instance.GetPlayerCoins(), Stored(), Info.collect.Object.IsActive));

        town.Tap(Key.Escape);
        Label label = GoldMine.Instance!.capText;
        Assert.Equal((true, "0"), (label.Object.IsActive, label.Text));
        town.Game.Clock.DateShift += TimeSpan.FromHours(5);
        town.Game.Run(1.1f);
        Assert.Equal("Full", label.Text);
    }

    [Theory]
    [InlineData(3725, "01:02:05")]
    [InlineData(59, "00:59")]
    public void The_remaining_time_of_a_boost_is_shown_above_its_building(int seconds, string text)
    {
        using var town = new RunningTown(prepare: () =>
        {
            ProgressManager.Instance.SetEquippedBuildingInSlot(4, (int)Constants.Buildings.Arsenal);
            DeviceTimeManager.Instance.weaponBoostExpiration = HeadlessGame.Current.Clock.LocalDate.AddSeconds(seconds + 0.5);
        });
        Arsenal arsenal = Arsenal.Instance!;
        int changes = 0;
        arsenal.BoostActivationChanged += _ => changes++;
        Assert.Equal(text, arsenal.timer.Text);
        town.Click(RunningTown.Panels.toTownButton);
        Assert.True(arsenal.canvas.IsActive);
        town.Click(Slot);
        Assert.False(arsenal.canvas.IsActive);
        town.Tap(Key.Escape);
        Assert.True(arsenal.canvas.IsActive);
        town.Game.Clock.DateShift += TimeSpan.FromSeconds(seconds);
        town.Game.Run(3);
        Assert.Equal((false, 1), (arsenal.canvas.IsActive, changes));
    }

    private static RunningTown OpenSlot(int gold = 0)
    {
        var town = new RunningTown(wave: 10, gold);
        town.Click(RunningTown.Panels.toTownButton);
        town.Click(Slot);
        return town;
    }

    private static string Stored() => Info.statsHolder.Children[1].Get<StatDisplay>()!.valueText.Text;

    private static void Choose(RunningTown town, string name, float wait) => town.Click(Cards.Single(card => card.Item!.ItemName == name), wait);
}
