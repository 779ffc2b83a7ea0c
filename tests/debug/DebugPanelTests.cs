using Orvane.IngameDebug;
using Tests.App;
using UIWindowManager.IngameDebug;
using static Tests.Debug.UsedDebugPanel;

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
        game.Open();
        Assert.Equal(["Money"], OpenPages);

        game.Press("Windows", "Gizmos");
        game.Press("HideDebugPanel", "Default");
        Assert.Equal((false, 0), (Panel._content.IsActive, Panel._toggleCanvasGroup.Alpha));
        Assert.Empty(game.Scenes.Active.AllInChildren<WindowHandlerPresenter>());
        game.Open();
        Assert.Equal((true, 1), (Panel._content.IsActive, Panel._toggleCanvasGroup.Alpha));
        Assert.Equal(["Default"], OpenPages);
    }

    [Fact]
    public void The_console_reuses_the_row_of_the_oldest_message()
    {
        using HeadlessGame game = Start();
        game.RunUntilUncovered("MainScene");
        game.Open();
        game.Choose("Console");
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
        FakeMouse.Click(console._sackTracePanel);
        game.RunFrames(2);
        Assert.False(console._sackTracePanel.IsActive);
    }

    [Fact]
    public void The_pools_page_counts_free_and_used_objects_and_omits_pools_of_the_last_scene()
    {
        using HeadlessGame game = Start();
        game.RunUntilUncovered("MainScene");
        Template template = Template.Of("test/debug-pool", _ => { });
        SceneObject first = ObjectPools.GetOrCreate(template);
        ObjectPools.GetOrCreate(template);
        game.Open();
        game.Choose("Pools");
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

    /// <summary>A command is on the page of the category that added it last. Removing it from any category resets its category.</summary>
    [Fact]
    public void A_command_added_later_appears_on_the_page_of_its_category_until_it_is_removed()
    {
        using HeadlessGame game = Start();
        game.RunUntilUncovered("MainScene");
        var command = new Counter();
        DebugCombandBaseExtensions.CommandsCategory money = new("Money") { command }, other = new("Other") { command };
        Assert.Equal("Other", command.GetCategory());
        Panel.AddCommands(money);
        game.Open();
        game.Press("Counter", "Other", "7");
        Assert.Equal("7", command.Runs);
        command.Name = "Renamed";
        game.Press("Renamed", "Other");
        Assert.Equal("7,", command.Runs);       // the text field was cleared, and only the new row runs the command

        Assert.True(money.Remove(command));
        Assert.Equal(("Default", 1), (command.GetCategory(), other.Count));
    }

    private sealed class Counter() : InputDebugCommand("Counter")
    {
        public string? Runs { get; private set; }

        public override string Hint => "";

        protected override void Execute(string? value) => Runs = Runs is null ? value : $"{Runs},{value}";
    }
}
