using Tests.Battle;
using Tests.Town;
using static Tests.Progress;

namespace Tests.App;

/// <summary>The program can be killed at any moment, and continues with the last save. So the game saves in every frame here, and each save must contain both sides of an action or neither.</summary>
public sealed class InterruptedActionTests
{
    private static PrefabsProvider Items => ProgressManager.Instance.PrefabsProvider;

    private static IObservableProperty Gold => Root.Wallet[CurrencyType.Gold].Amount;

    private static MainMenuPanels Panels => RunningTown.Panels;

    [Fact]
    public void A_daily_reward_is_paid_and_claimed_in_the_same_save()
    {
        using var town = new RunningTown(wave: 1, prepare: () => ProgressManager.Instance.GetDailyReward(0).Set(new { Amount = 200 }));
        DailyRewardsCache daily = Root.PlayerCache.DailyRewardsCache;
        SavedValues saved = new(Gold, daily.ClaimedToday, daily.CurrentDay);
        town.Click(Panels._dailyRewards, wait: 1);
        town.Click(WindowManager.Utility.GetWindowIfOpened(WindowHandlers.DailyRewards)!.dailyRewardElements[0].elementButton, wait: 1);
        town.Click(WindowManager.Utility.GetWindowIfOpened(WindowHandlers.DoubleReward)!.okButton, wait: 1);
        Assert.Equal(["0 False 1", "200 True 2"], saved.Load());
    }

    [Fact]
    public void A_gift_for_a_wave_is_paid_and_claimed_in_the_same_save()
    {
        using var town = new RunningTown(wave: 9);
        WindowManager.CreateWindowAsync(WindowHandlers.WaveProgress).Forget();
        town.Game.Run(1);
        Window_WaveProgress_ItemPresenter gift = WindowManager.Utility.GetWindowIfOpened(WindowHandlers.WaveProgress)!.Object
            .AllInChildren<Window_WaveProgress_ItemPresenter>().First(cell => cell.Data is { WaveToUnlock: 8, Style: Window_WaveProgress.Style.Reward });
        SavedValues saved = new(Gold, gift.Data.InventoryData!.Claimed);
        town.Click(gift._button, wait: 1);
        town.Click(WindowManager.Utility.GetWindowIfOpened(WindowHandlers.DoubleReward)!.okButton, wait: 1);
        Assert.Equal(["0 False", $"{Items.WavesProgressReward.Single(reward => reward.MinWaveToUnlock == 8).Currency.Amount} True"], saved.Load());
    }

    [Fact]
    public void A_supply_is_paid_and_counted_in_the_same_save()
    {
        using var town = new RunningTown(wave: 1, prepare: () => Items.Supplies.Rewards[0].Set(new { Amount = 100 }));
        WindowManager.CreateWindowAsync(WindowHandlers.Donate).Forget();
        town.Game.Run(1);
        SavedValues saved = new(Gold, Root.PlayerCache.SupplyCache.CurrentSupply);
        town.Click(WindowManager.Utility.ActiveWindows.OfType<CrystalShopPanel>().Single().suppliesPanel.suppliesButton, wait: 1);
        town.Click(WindowManager.Utility.GetWindowIfOpened(WindowHandlers.DoubleReward)!.okButton, wait: 1);
        Assert.Equal(["0 0", "100 1"], saved.Load());
    }

    [Fact]
    public void A_turret_and_its_level_are_paid_in_the_same_save()
    {
        using var town = new RunningTown(wave: 100, gold: 9000, prepare: () => ProgressManager.Weapons[1].SetPrices(300, 120));
        Weapon gun = Root.Inventory.Weapons[1];
        SavedValues saved = new(Gold, gun.IsBought, gun.Level);
        town.Click(RunningTown.Menu.turretSlots[2]);
        town.Click(Panels.cannonBrowserRect.AllInChildren<CannonBrowserElement>().Single(card => card.WeaponID() == 1));
        town.Click(Panels.cannonPurchasePanel.Get<CannonPurchasePanel>()!.buyButton);
        town.Click(Panels.cannonEquipPanel.Get<CannonEquipPanel>()!.levelUpButton);
        Assert.Equal(["9000 False 0", "8700 True 1", "8580.0 True 2"], saved.Load());
    }

    [Fact]
    public void An_evolution_is_paid_in_the_same_save()
    {
        using var town = new RunningTown(crystals: 150, prepare: () =>
        {
            ProgressManager.Weapons[1].Upgrades[1].PurchasePrice = 60;
            Loadout.EquipTurret(ProgressManager.Weapons[1], slot: 1, level: 10);
        });
        SavedValues saved = new(Root.Wallet[CurrencyType.Crystal].Amount, Root.Inventory.Weapons[1].Evolution);
        town.Click(RunningTown.Menu.turretSlots[1]);
        town.Click(Panels.cannonEquipPanel.Get<CannonEquipPanel>()!.promoteButton);
        town.Click(Panels.cannonPromotePanel.Get<CannonPromotionPanel>()!.rightUpgradeButton);
        town.Click(Panels.cannonEvolvePanel.Get<CannonEvolvePanel>()!.evolveButton);
        Assert.Equal(["150 Base", "90 Right"], saved.Load());
    }

    [Fact]
    public void The_gold_of_a_mine_leaves_it_and_is_paid_in_the_same_save()
    {
        using var town = new RunningTown(wave: 15);
        ShopGoldMine mine = Building<ShopGoldMine>();
        mine.Set(new { BaseResourcePerHour = 100f, RphGrowth = 50f, ResourcesCapacityGrowth = 4f });
        Loadout.SetLevel(mine, 1);
        mine.TryEquipReplace(0);
        mine.FillMine();
        SavedValues saved = new(Gold, Root.Inventory.Mines.GoldMine.LastSeen);
        Panels.ShowMainMenuUI(false);
        Panels.townPanel.SetActive(true);
        ShopItemInfoUI panel = Panels.buildingBuyPanel.Get<ShopItemInfoUI>()!;
        panel.SetInfo(mine);
        town.Game.Run(0.2f);
        town.Click(panel.collect, wait: 2);
        string[] states = saved.Load();
        Assert.Equal((2, true, true), (states.Length, states[0].StartsWith("0 ", StringComparison.Ordinal), states[1].StartsWith("600 ", StringComparison.Ordinal)));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_reward_of_a_battle_and_its_wave_or_zone_are_in_the_same_save(bool isZone)
    {
        var video = new TestVideo();
        using var battle = new RunningBattle(() => ProgressManager.Instance.SaveResources(0, 0), video);
        MapZoneData zone = ProgressManager.Instance.PrefabsProvider.Planets[0].Zones[0];
        if (isZone)
        {
            battle.Start(zone);
            ProgressManager.Instance.SetCurrentWave(zone.RequiredWave);         // a victory in the zone does not complete this wave
        }
        ResourceManager.Instance!.AddGoldReward(60);
        SavedValues saved = new(Gold, Root.GameProgress.CurrentWave, zone.InvZone.IsCompleted);
        EnemySpawner.Instance!.Win();
        battle.Game.Run(4.2f);
        EndGamePanel panel = RunningBattle.Find<EndGamePanel>();
        battle.Click(panel.continueButton);
        battle.Game.Run(1.2f);
        battle.Click(panel.watchButton);
        video.Answer(isWatched: true);
        battle.Game.Run(0.5f);
        battle.Click(panel.getButton);
        battle.Game.Run(3);
        (string before, string won) = isZone ? ($"{zone.RequiredWave} False", $"{zone.RequiredWave} True") : ("1 False", "2 False");
        Assert.Equal([$"0 {before}", $"60 {won}", $"240 {won}"], saved.Load());
    }

    [Fact]
    public void The_gold_of_outposts_leaves_them_and_is_paid_in_the_same_save()
    {
        using var map = new RunningMap(hours: 4, "101", "102");
        ProgressManager.Instance.SaveResources(0, 0);
        SavedValues saved = new(Gold, map.Zone("101").Data.InvZone.LastSeen, map.Zone("102").Data.InvZone.LastSeen);
        map.Click(map.Map.CollectAllButton);
        map.Click(((ConquerCollectAllWindow)WindowManager.Utility.TopmostWindow!).CollectButton, wait: 1.5f);
        Assert.Equal(2, saved.Load().Length);
    }

    /// <summary>Makes the game save in every frame, and tells which values a start from each of these saves would find.</summary>
    private sealed class SavedValues
    {
        private readonly IObservableProperty[] _properties;
        private readonly List<string> _saves = [];

        public SavedValues(params IObservableProperty[] properties)
        {
            _properties = properties;
            IFolder folder = Game.Current.Preferences.Folder;
            LocalStorage.ForceSaved += () =>
            {
                string save = PreferencesFile.Parse(folder.Read(Preferences.CurrentName))!.Entries[LocalStorage.SaveDataName];
                if (_saves.LastOrDefault() != save)
                    _saves.Add(save);
                LocalStorage.SaveSoon();
            };
            LocalStorage.SaveSoon();
        }

        /// <summary>Loads the saves one after another, and returns their different states in order.</summary>
        public string[] Load()
        {
            var states = new List<string>();
            foreach (string save in _saves.ToArray())
            {
                Assert.True(LocalStorage.LoadFrom(save));
                string state = string.Join(' ', _properties.Select(property => property.Value));
                if (states.LastOrDefault() != state)
                    states.Add(state);
            }
            return [.. states];
        }
    }
}
