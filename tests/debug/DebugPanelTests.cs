using Orvane.IngameDebug;
using Tests.App;

namespace Tests.Debug;

/// <summary>The debug panel over the real game, used with mouse and keys.</summary>
public class DebugPanelTests
{
    [Fact]
    public void The_key_opens_the_money_page_and_the_panel_survives_a_scene_change()
    {
        using HeadlessGame game = Start();
        Assert.False(Panel._content.IsActive);
        game.RunUntilUncovered("MainScene");
        Open(game);
        Assert.Equal(["Money"], OpenPages);

        Press(game, "HideDebugPanel", "Default");
        Assert.Equal((false, 0, true), (Panel._content.IsActive, Panel._toggleCanvasGroup.Alpha, RuntimeDebugElement.Hider.IsActive));
        Open(game);
        Assert.Equal((true, 1), (Panel._content.IsActive, Panel._toggleCanvasGroup.Alpha));
        Assert.Equal(["Default"], OpenPages);
    }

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
        Open(game);
        Press(game, command, "Money", text);
        if (text is null)
            Press(game, command, "Money");      // "Add Money" keeps its amount
        Assert.Equal((gold, crystals), ($"{progress.GetPlayerCoins()}", $"{progress.GetPlayerCrystals()}"));
        game.Run(1.5f);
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
        Open(game);
        Press(game, "Current wave", "Conditions", text);
        Assert.Equal(wave, ProgressManager.Instance.StorageContainer.GameProgress.CurrentWave.Value);
        Press(game, "Debug wave", "Conditions", "12");
        Assert.Equal("Wave 12", MainMenuPanels.Instance!.waveText.Text);
        Assert.Equal(wave, ProgressManager.Instance.StorageContainer.GameProgress.CurrentWave.Value);
    }

    [Fact]
    public void Win_kills_what_lives_and_brings_one_victory()
    {
        using HeadlessGame game = Start();
        game.RunUntilUncovered("MainScene");
        SceneLoader.Instance.LoadSceneAsync("GameScene").Forget();
        game.RunUntilUncovered("GameScene");
        int victories = 0;
        EnemySpawner.Instance!.LevelWin += () => victories++;
        game.RunUntil(() => EnemyManager.Instance!.GetActiveCount() > 0);
        Open(game);
        Press(game, "Win", "Conditions");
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
            Open(game);
            Press(game, "ClearStorage", "Danger");
            Assert.Equal((1, true), (ProgressManager.Instance.GetCurrentWave(), storage.Inventory.MainGuns.Items.First().IsBought.Value));
        }

        folder.Move("cleared.json", Preferences.CurrentName);
        using HeadlessGame restored = Start(folder);
        restored.RunFrames(5);
        Assert.Equal(20, restored.Scenes.Persistent.Container.Get<GameProgress>().CurrentWave.Value);
    }

    [Fact]
    public void The_console_reuses_the_row_of_the_oldest_message()
    {
        using HeadlessGame game = Start();
        game.RunUntilUncovered("MainScene");
        Open(game);
        Choose(game, "Console");
        PrintConsoleToTmp console = Panel.Object.GetInChildren<PrintConsoleToTmp>()!;
        FakeMouse.Click(console._clear);
        game.RunFrames(2);
        for (int i = 1; i <= 101; i++)
            game.Log.Warning($"Message {i}\nat place {i}");
        game.RunFrames(2);
        LogPresenter[] rows = [.. console._parent.Children.Select(row => row.Get<LogPresenter>()!)];
        Assert.Equal(100, rows.Length);
        Assert.EndsWith("] Message 2", rows[0].Message);
        Assert.EndsWith("] Message 101", rows[^1].Message);

        game.Log.Warning("Message 102\nat place 102");
        game.RunFrames(3);
        Assert.Same(rows[0].Object, console._parent.Children[^1]);
        FakeMouse.Click(rows[0]);
        game.RunFrames(2);
        Assert.Equal((true, "at place 102"), (console._sackTracePanel.IsActive, console._sackTrace.Message));
    }

    [Fact]
    public void The_pools_page_counts_waiting_and_used_objects_and_forgets_pools_of_the_last_scene()
    {
        using HeadlessGame game = Start();
        game.RunUntilUncovered("MainScene");
        Template template = Template.Of("test/debug-pool", _ => { });
        SceneObject first = ObjectPools.GetOrCreate(template);
        ObjectPools.GetOrCreate(template);
        Open(game);
        Choose(game, "Pools");
        Assert.Equal(["debug-pool", "True", "0", "2"], Row()!);
        ObjectPools.Return(first);
        game.RunFrames();
        Assert.Equal(["debug-pool", "True", "1", "1"], Row()!);

        SceneLoader.Instance.LoadSceneAsync("MainScene").Forget();
        game.RunFrames(60);
        game.RunUntilUncovered("MainScene");
        Assert.Null(Row());

        static string[]? Row() => Panel._pagesParent.FindDepthFirst("Pools")!.AllInChildren<Stack>()
            .Select(row => row.Object.Children.Select(label => label.Get<Label>()?.Text ?? "").ToArray()).FirstOrDefault(texts => texts is ["debug-pool", ..]);
    }

    /// <summary>A command is on the page of the category that added it last; any category that removes it takes that away.</summary>
    [Fact]
    public void A_command_added_later_joins_the_page_of_its_category_until_that_is_taken_away()
    {
        using HeadlessGame game = Start();
        game.RunUntilUncovered("MainScene");
        var command = new Counter();
        DebugCombandBaseExtensions.CommandsCategory money = new("Money") { command }, other = new("Other") { command };
        Assert.Equal("Other", command.GetCategory());
        Panel.AddCommands(money);
        Open(game);
        Press(game, "Counter", "Other", "7");
        Assert.Equal("7", command.Runs);
        command.Name = "Renamed";
        Press(game, "Renamed", "Other");
        Assert.Equal("7,", command.Runs);       // the text was cleared, and the row that stands there now is the only one to act

        Assert.True(money.Remove(command));
        Assert.Equal(("Default", 1), (command.GetCategory(), other.Count));
    }

    private sealed class Counter() : InputDebugCommand("Counter")
    {
        public string? Runs { get; private set; }

        public override string Hint => "";

        protected override void Execute(string? value) => Runs = Runs is null ? value : $"{Runs},{value}";
    }

    private static DebugPanel Panel => Game.Current.Scenes.Persistent.Container.Get<DebugPanel>();

    private static string[] OpenPages => [.. Panel._pagesParent.Children.Where(page => page.IsActive).Select(page => page.Name)];

    private static HeadlessGame Start(IFolder? folder = null) => StartedGame.Begin(folder, DebugPanelInstaller.Install);

    private static void Open(HeadlessGame game)
    {
        game.Keyboard.Tap(Key.F10);
        game.RunFrames(2);
    }

    private static void Choose(HeadlessGame game, string page)
    {
        Toggle tab = Panel._togglesParent.AllInChildren<Toggle>().Single(tab => tab.Object.GetInChildren<Label>()!.Text == page);
        if (!tab.IsOn)
            FakeMouse.Click(tab);
        game.RunFrames(2);
    }

    /// <param name="text">Typed before. Null: the text field stays as it is.</param>
    private static void Press(HeadlessGame game, string command, string page, string? text = null)
    {
        Choose(game, page);
        DebugCommandPresenter row = Panel._pagesParent.AllInChildren<DebugCommandPresenter>().Single(row => row._label.Text == command);
        if (text is not null)
        {
            FakeMouse.Click(row._input);
            game.RunFrames(2);
            game.Keyboard.Type(text);
            game.RunFrames();
        }
        FakeMouse.Click(row._button);
        game.RunFrames(2);
    }
}
