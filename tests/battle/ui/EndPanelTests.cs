using Tests.App;

namespace Tests.Battle;

public class EndPanelTests
{
    private static EndGamePanel Panel => RunningBattle.Find<EndGamePanel>();

    private static (decimal Gold, decimal Crystals) Purse => (ProgressManager.Instance.GetPlayerCoins(), ProgressManager.Instance.GetPlayerCrystals());

    private static string[] Rows => [.. Panel.rewardsPanel.AllInChildren<EndReward>().Select(row => row.Value.Text)];

    [Theory]
    [InlineData(true, 2, 2)]
    [InlineData(false, 1.5f, 1)]
    public void Parts_of_the_end_panel_appear_in_order_and_the_counter_shows_the_paid_reward_after_the_click(bool isWon, float delay, int nextWave)
    {
        using var battle = new RunningBattle(EmptyPurse);
        int exits = 0;
        battle.Game.Scenes.Persistent.Container.Get<SignalBus>().Subscribe<Signal_ExitFromEndGamePanel>(_ => exits++);
        ResourceManager.Instance!.AddGoldReward(40);
        if (isWon)
            EnemySpawner.Instance!.Win();
        else
            MainBuilding.Instance!.Kill();

        Assert.Equal(delay, battle.RunUntil(() => Panel.Object.IsActive), 0.05f);
        Assert.Equal(isWon ? "Wave 1 completed!" : null, Panel.Object.GetInChildren<VictorySign>()?.waveCompleteText.Text);
        Assert.Equal(isWon ? null : "1", Panel.Object.GetInChildren<DefeatSign>()?.waveText.Text);
        Assert.Equal(0.4f, battle.RunUntil(() => Panel.rewardsPanel.Children[0].Transform.LocalScale.X > 0), 0.05f);
        Assert.Equal(0.4f, battle.RunUntil(() => Panel.continueButton.Object.IsActive), 0.05f);
        battle.Game.Run(1);
        Assert.Equal(["40"], Rows);
        TextValue counter = PlayerResources.Instance!.coinsText;
        Assert.Equal((40, 0), (Purse.Gold, counter.CurrentValue));

        battle.Click(Panel.continueButton, times: 2);
        battle.Tap(Key.Enter);
        battle.Game.Run(0.6f);
        Assert.Equal(40, counter.CurrentValue);
        battle.RunUntil(() => battle.Game.Scenes.Active.Name == "MainScene");
        Assert.Equal((40, 0), Purse);
        Assert.Equal((nextWave, 1), (ProgressManager.Instance.GetCurrentWave(), exits));
    }

    [Theory]
    [InlineData(Key.Enter)]
    [InlineData(Key.Escape)]
    public void Enter_and_Escape_leave_the_end_panel(Key key)
    {
        using var battle = new RunningBattle(EmptyPurse);
        Win(battle, gold: 40);
        battle.Tap(key);
        battle.RunUntil(() => battle.Game.Scenes.Active.Name == "MainScene");
        Assert.Equal((40, 0), Purse);
    }

    [Fact]
    public void Early_presses_of_Enter_go_on_to_the_offer_and_later_ones_refuse_it()
    {
        using var battle = new RunningBattle(EmptyPurse, new TestVideo());
        ResourceManager.Instance!.AddGoldReward(60);
        EnemySpawner.Instance!.Win();
        battle.RunUntil(() => Panel.Object.IsActive);
        for (int press = 0; press < 3; press++)
        {
            battle.Tap(Key.Enter);
            battle.Game.Run(0.1f);
        }
        battle.Game.Run(3);
        Assert.True(Panel.watchButton.Object.IsActive);
        battle.Tap(Key.Enter);
        battle.Tap(Key.Enter);
        battle.RunUntil(() => battle.Game.Scenes.Active.Name == "MainScene");
        Assert.Equal((60, 0), Purse);
    }

    [Theory]
    [InlineData(true, 0.5f, 0, false, 40, 2)]          // before the panel opens
    [InlineData(true, 0.5f, 0, true, 0, 1)]
    [InlineData(true, 4, 0, false, 40, 2)]
    [InlineData(true, 4, 0, true, 40, 2)]
    [InlineData(true, 4, 1, false, 40, 2)]             // the coin animation is running
    [InlineData(false, 0.5f, 0, false, 40, 1)]
    [InlineData(false, 4, 0, false, 40, 1)]
    [InlineData(false, 4, 0, true, 40, 1)]
    public void Closing_or_killing_the_game_after_a_battle_keeps_reward_and_wave_together(bool isWon, float delay, int clicks, bool isKilled, int gold, int nextWave)
    {
        IFolder folder;
        using (var battle = new RunningBattle(EmptyPurse))
        {
            folder = battle.Game.Preferences.Folder;
            ResourceManager.Instance!.AddGoldReward(40);
            ResourceManager.Instance.AddCrystalReward(3);
            if (isWon)
                EnemySpawner.Instance!.Win();
            else
                MainBuilding.Instance!.Kill();
            battle.Game.Run(delay);
            battle.Click(Panel.continueButton, clicks);
            if (!isKilled)
                battle.Game.Window.RequestClose();
        }
        using HeadlessGame next = StartedGame.InMenu(folder);
        Assert.Equal((gold, gold > 0 ? 3 : 0), Purse);
        Assert.Equal(nextWave, ProgressManager.Instance.CurrentWave);
    }

    [Theory]
    [InlineData(40, 5, true, "40 15", 160, 20)]         // small amounts of gold have no row, but are multiplied too
    [InlineData(40, 5, false, "40 15", 40, 5)]
    [InlineData(60, 0, true, "180", 240, 0)]
    public void An_offer_shows_three_times_the_reward_and_pays_four_times(int gold, int crystals, bool isWatched, string offered, int paidGold, int paidCrystals)
    {
        var video = new TestVideo();
        using var battle = new RunningBattle(EmptyPurse, video);
        Win(battle, gold, crystals);
        battle.Click(Panel.continueButton);
        battle.Game.Run(1.2f);
        Assert.Equal(offered, string.Join(' ', Rows));

        battle.Click(Panel.watchButton);
        video.Answer(isWatched);
        battle.Game.Run(0.5f);
        battle.Click(Panel.getButton, times: 2);
        Assert.Equal((paidGold, paidCrystals), Purse);
        Assert.False(DeviceTimeManager.Instance.isReadyForAD());
    }

    [Fact]
    public void Video_that_ends_after_a_declined_offer_pays_nothing()
    {
        var video = new TestVideo();
        using var battle = new RunningBattle(EmptyPurse, video);
        Win(battle, gold: 60);
        battle.Click(Panel.continueButton);
        battle.Game.Run(1.2f);
        battle.Click(Panel.watchButton);
        PurchaseFadeController.Hide();
        battle.Click(Panel.xButton);
        battle.Game.Run(0.5f);
        battle.Click(Panel.getButton);

        video.Answer(true);
        battle.Game.Run(0.3f);
        battle.Click(Panel.getButton);
        Assert.Equal((60, 0), Purse);
    }

    [Fact]
    public void A_battle_without_gold_makes_no_offer_and_leads_back_to_its_zone()
    {
        using var battle = new RunningBattle(EmptyPurse, new TestVideo());
        MapZoneData zone = ProgressManager.Instance.PrefabsProvider.Planets[0].Zones[0];
        battle.Start(zone);
        Win(battle, gold: 0);
        VictorySign sign = RunningBattle.Find<VictorySign>();
        Assert.Equal(("LEVEL", "Level completed!"), (sign.Caption.Text, sign.waveCompleteText.Text));
        Assert.Empty(Rows);

        battle.Click(Panel.continueButton);
        Assert.InRange(battle.RunUntil(() => battle.Loader.IsLoading), 0.08f, 0.2f);
        battle.RunUntil(() => !battle.Loader.IsLoading);
        Assert.Same(zone, battle.Game.Scenes.Active.Container.Get<FocusOnZoneArgs>().ZoneData);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_gold_of_wave_55_is_saved_up_for_the_wave_rewards_too(bool isClosed)
    {
        using var battle = new RunningBattle();
        battle.Start(wave: 55);
        ResourceManager.Instance!.AddGoldReward(40);
        EnemySpawner.Instance!.Win();
        battle.Game.Run(isClosed ? 0.5f : 4.2f);
        if (isClosed)
            battle.Game.Window.RequestClose();
        CurrenciesContainer saved = ProgressManager.Instance.StorageContainer.GameProgress.WaveProgress.LastItem.StoredResources;
        Assert.Equal((40, 10, 56), (saved[CurrencyType.Gold].Amount.Value, saved[CurrencyType.Crystal].Amount.Value, ProgressManager.Instance.CurrentWave));
    }

    [Fact]
    public void Leaving_a_battle_before_its_end_signals_the_exit_once()
    {
        using var battle = new RunningBattle();
        int exits = 0;
        battle.Game.Scenes.Persistent.Container.Get<SignalBus>().Subscribe<Signal_ExitFromEndGamePanel>(_ => exits++);
        battle.Loader.LoadSceneAsync("MainScene").Forget();
        battle.RunUntil(() => battle.Game.Scenes.Active.Name == "MainScene");
        Assert.Equal(1, exits);
    }

    private static void EmptyPurse() => ProgressManager.Instance.SaveResources(0, 0);

    private static void Win(RunningBattle battle, int gold, int crystals = 0)
    {
        ResourceManager.Instance!.AddGoldReward(gold);
        ResourceManager.Instance.AddCrystalReward(crystals);
        EnemySpawner.Instance!.Win();
        battle.Game.Run(4.2f);
    }
}
