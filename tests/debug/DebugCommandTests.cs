using Orvane.IngameDebug;
using Tests.App;
using static Tests.Debug.UsedDebugPanel;

namespace Tests.Debug;

public class DebugCommandTests
{
    [Theory]
    [InlineData("Add Money", null, "200005", "200002")]
    [InlineData("Set coins", "250", "250", "2")]
    [InlineData("Set coins", "abc", "5", "2")]
    [InlineData("Set crystals", "7", "5", "7")]
    [InlineData("Clear Money", null, "0", "0")]
    public void Money_commands_change_balance_and_counters(string command, string? text, string gold, string crystals)
    {
        using HeadlessGame game = Start();
        game.RunUntilUncovered("MainScene");
        ProgressManager progress = ProgressManager.Instance;
        progress.SaveResources(5, 2);
        game.Open();
        game.Press(command, "Money", text);
        if (text is null)
            game.Press(command, "Money");      // "Add Money" keeps its amount
        Assert.Equal((gold, crystals), ($"{progress.GetPlayerCoins()}", $"{progress.GetPlayerCrystals()}"));
        Assert.Equal(crystals, PlayerResources.Instance!.gemsText.valueText.Text);
    }

    [Theory]
    [InlineData("7.9", 7)]
    [InlineData("-3", 0)]
    [InlineData("abc", 4)]
    public void The_current_wave_is_a_whole_number_from_0_on(string text, int wave)
    {
        using HeadlessGame game = Start();
        game.RunUntilUncovered("MainScene");
        ProgressManager.Instance.SetCurrentWave(4);
        game.Open();
        game.Press("Current wave", "Conditions", text);
        Assert.Equal(wave, ProgressManager.Instance.StorageContainer.GameProgress.CurrentWave.Value);
        game.Press("Debug wave", "Conditions", "12");
        Assert.Equal("Wave 12", MainMenuPanels.Instance!.waveText.Text);
        Assert.Equal(wave, ProgressManager.Instance.StorageContainer.GameProgress.CurrentWave.Value);
    }

    [Theory]
    [InlineData("GameScene")]
    [InlineData("TutorialFirstScene")]
    [InlineData("TutorialLevel")]
    public void Win_kills_all_enemies_and_causes_one_victory(string scene)
    {
        using HeadlessGame game = Start();
        game.RunUntilUncovered("MainScene");
        SceneLoader.Instance.LoadSceneAsync(scene).Forget();
        game.RunUntilUncovered(scene);
        int victories = 0;
        EventManager.OnVictory += () => victories++;
        game.RunUntil(() => EnemyManager.Instance!.GetActiveCount() > 0);
        game.Open();
        game.Press("Win", "Conditions");
        game.Run(3);
        Assert.Equal((0, 1), (EnemyManager.Instance!.GetActiveCount(), victories));
    }

    [Fact]
    public void Clearing_the_storage_starts_a_new_game_and_keeps_a_copy_of_the_old_one()
    {
        var folder = new MemoryFolder();
        using (HeadlessGame game = Start(folder))
        {
            game.RunUntilUncovered("MainScene");
            StorageContainer storage = ProgressManager.Instance.StorageContainer;
            storage.GameProgress.CurrentWave.Value = 20;
            game.Open();
            game.Press("ClearStorage", "Danger");
            Assert.Equal((1, true), (ProgressManager.Instance.GetCurrentWave(), storage.Inventory.MainGuns.Items.First().IsBought.Value));
        }

        folder.Move("cleared.json", Preferences.CurrentName);
        using HeadlessGame restored = Start(folder);
        restored.RunFrames(5);
        Assert.Equal(20, restored.Scenes.Persistent.Container.Get<GameProgress>().CurrentWave.Value);
    }

    [Fact]
    public void In_the_town_mines_outposts_bonus_and_daily_reward_can_be_collected_again()
    {
        using HeadlessGame game = Start();
        game.RunUntilUncovered("MainScene");
        ProgressManager progress = ProgressManager.Instance;
        GameProgress saved = progress.StorageContainer.GameProgress;
        ShopBuildingMineBase mine = ProgressManager.Buildings.OfType<ShopBuildingMineBase>().First();
        mine.TryEquipReplace(0);
        progress.DailyRewardClaimed();
        Assert.Equal((0, true), (mine.ResourcesInMine, progress.IsDailyRewardClaimedToday()));
        saved.WaveProgress.LastItem.ItsNewItem.Value = false;

        game.Open();
        foreach (string command in new[] { "Fill Mines", "Fill Conquer Bases", "Fill Waves Bonus", "Reset DR" })
            game.Press(command, "Conditions");
        Assert.Equal(((int)mine.CurrentCapacity, false), (mine.ResourcesInMine, progress.IsDailyRewardClaimedToday()));
        Assert.True(mine.ResourcesInMine > 0 && saved.WaveProgress.LastItem.ItsNewItem.Value);
        Assert.All(saved.WaveProgress.LastItem.StoredResources.Items, currency => Assert.Equal(100, currency.Amount.Value));
        Assert.All(saved.Planets.Items.SelectMany(planet => planet.Items), zone => Assert.Equal(1, zone.LastSeen.Value.Year));
    }

    [Theory]
    [InlineData("9", 3)]
    [InlineData("0", 0)]
    [InlineData("abc", 1)]
    public void A_ground_is_chosen_by_its_number(string text, int index)
    {
        using HeadlessGame game = Start();
        game.RunUntilUncovered("MainScene");
        Settings settings = ProgressManager.Instance.StorageContainer.Settings;
        settings.chosenMap.Value = 1;
        game.Open();
        game.Press("Background [1..4]", "Conditions", text);
        Assert.Equal(index, settings.chosenMap.Value);
    }

    [Fact]
    public void In_a_battle_the_base_takes_no_damage_and_skills_cost_nothing()
    {
        using HeadlessGame game = Start();
        game.RunUntilUncovered("MainScene");
        SceneLoader.Instance.LoadSceneAsync("GameScene").Forget();
        game.RunUntilUncovered("GameScene");
        Assert.False(ResourceManager.Instance!.HaveEnoughMana(1_000_000, percent: false));
        game.Open();
        game.Press("Godmode", "Conditions");
        game.Press("MP costs", "Conditions");
        MainBuilding building = MainBuilding.Instance!;
        float health = building.CurrentHealth;
        building.TakeDamage(new DamageArgs(50, building.Transform.Position));
        Assert.Equal((health, true), (building.CurrentHealth, ResourceManager.Instance.HaveEnoughMana(1_000_000, percent: false)));
        game.Press("Godmode", "Conditions");
        building.TakeDamage(new DamageArgs(50, building.Transform.Position));
        Assert.True(building.CurrentHealth < health);
    }

    [Fact]
    public void Completed_tutorials_can_be_reset_while_one_is_running()
    {
        using HeadlessGame game = Start();
        game.RunUntilUncovered("MainScene");
        SimpleTutorialScenarioCache[] marks = [.. ProgressManager.Instance.StorageContainer.PlayerCache.TutorialCache.Query<SimpleTutorialScenarioCache>()];
        game.Open();
        game.Press("CompleteAllTutorials", "Tutorial");
        Assert.Equal(6, marks.Count(mark => mark.IsCompleted.Value));

        var tutorial = new MarkingTutorial(marks[3]);
        game.Scenes.Persistent.Container.Get<ITutorialRunner>().Run(tutorial);
        game.Press("ClearTutorialCache", "Tutorial");
        game.RunFrames(5);
        Assert.Equal((false, true, 0), (tutorial.IsRunning, tutorial.IsCompleted, marks.Count(mark => mark.IsCompleted.Value)));
    }

    [Theory]
    [InlineData("4", 4, false)]
    [InlineData("7", null, true)]
    public void A_tutorial_is_started_by_its_index_in_place_of_the_running_one(string text, int? running, bool isError)
    {
        var collection = new TutorialCollection(() => new WaitingTutorial(), () => new WaitingTutorial(), () => new WaitingTutorial(),
            () => new WaitingTutorial(), () => new WaitingTutorial(), () => new WaitingTutorial());
        using HeadlessGame game = StartedGame.Begin(rebind: container =>
        {
            container.Bind(collection);
            DebugPanelInstaller.Install(container);
        });
        game.RunUntilUncovered("MainScene");
        ITutorialRunner runner = game.Scenes.Persistent.Container.Get<ITutorialRunner>();
        runner.Run(collection[2]);
        game.Open();
        Exception? error = Record.Exception(() =>
        {
            game.Press("RunTutorial", "Tutorial", text);
            game.RunFrames(3);
        });
        Assert.Equal(isError, error is LoggedErrorException);
        Assert.Equal(running is { } index ? [collection[index]] : [], runner.RunningTutorials);
    }

    /// <summary>Expected errors: camera commands with a text that is not a number, and the command that starts tutorials with an unknown index.</summary>
    [Theory]
    [InlineData("MainScene")]
    [InlineData("GameScene")]
    [InlineData("ConquerMapScene-Map-Moon")]
    public void Every_command_takes_any_text_in_every_scene(string scene)
    {
        using HeadlessGame game = Start();
        game.RunUntilUncovered("MainScene");
        if (scene != "MainScene")
        {
            SceneLoader.Instance.LoadSceneAsync(scene).Forget();
            game.RunUntilUncovered(scene);
        }
        game.Open();
        // The page "Load" is last, because it leaves the scene.
        foreach (string page in Panel._pagesParent.Children.Skip(2).Select(page => page.Name).OrderBy(page => page == "Load").ToArray())
        {
            Panel._toggle.IsOn = true;
            game.Choose(page);
            foreach (DebugCommandPresenter row in Panel._pagesParent.AllInChildren<DebugCommandPresenter>())
            {
                foreach (string text in row._input.Object.IsActive ? new[] { "", "7", "abc" } : [""])
                {
                    row._input.Listen();
                    game.Keyboard.Type(text);
                    game.RunFrames();
                    row._button.Click();
                    Assert.Equal(page == "Camera & Shadows" && text != "7" ? 1 : 0, game.TakeErrors().Length);
                    if (row._label.Text == "RunTutorial" && text == "7")
                        Assert.Throws<LoggedErrorException>(() => game.RunFrames(3));
                }
            }
        }
        game.Run(2);
    }

    /// <summary>A tutorial that never ends by itself, and is already completed in the save.</summary>
    private sealed class WaitingTutorial : TutorialScenarioBase
    {
        public override bool IsCompleted { get => true; protected set { } }

        protected override Task BeginScenarioInternal(CancellationToken cancellationToken) => WaitUntil(() => false, cancellationToken);

        protected override void InternalDisposeResources() { }
    }

    /// <summary>A tutorial that never ends by itself. Its completion is stored in the save.</summary>
    private sealed class MarkingTutorial(SimpleTutorialScenarioCache mark) : TutorialScenarioBase
    {
        public override bool IsCompleted
        {
            get;
            protected set
            {
                field = value;
                mark.IsCompleted.Value = value;
            }
        }

        protected override Task BeginScenarioInternal(CancellationToken cancellationToken) => WaitUntil(() => false, cancellationToken);

        protected override void InternalDisposeResources() { }
    }
}
