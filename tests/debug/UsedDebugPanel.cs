using Orvane.IngameDebug;
using Tests.App;

namespace Tests.Debug;

/// <summary>Opens the debug panel and runs its commands with mouse and keys.</summary>
public static class UsedDebugPanel
{
    public static DebugPanel Panel => Game.Current.Scenes.Persistent.Container.Get<DebugPanel>();

    public static string[] OpenPages => [.. Panel._pagesParent.Children.Where(page => page.IsActive).Select(page => page.Name)];

    public static HeadlessGame Start(IFolder? folder = null) => StartedGame.Begin(folder, DebugPanelInstaller.Install);

    public static void Open(this HeadlessGame game)
    {
        game.Keyboard.Tap(Key.F10);
        game.RunFrames(2);
    }

    public static void Choose(this HeadlessGame game, string page)
    {
        Toggle tab = Panel._togglesParent.AllInChildren<Toggle>().Single(tab => tab.Object.GetInChildren<Label>()!.Text == page);
        if (!tab.IsOn)
            FakeMouse.Click(tab);
        game.RunFrames(2);
    }

    /// <param name="text">Text that is typed into the command's text field first. Null: nothing is typed.</param>
    public static void Press(this HeadlessGame game, string command, string page, string? text = null)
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
