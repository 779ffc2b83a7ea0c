/// <summary>Window that tells the player why the game cannot start, because he may not see a terminal.</summary>
public static class MessageWindow
{
    private const float MaxTime = 60;

    /// <summary>Shows a text until the player closes the window or a minute has passed.</summary>
    public static void Show(string text, Picture icon)
    {
        using var game = new WindowGame("Duskmere", (960, 540)) { Icon = icon };
        game.Scenes.Load(new SceneTemplate("Message", scene => scene.Add("Message", root =>
        {
            root.Add(new Canvas());
            Image panel = root.Panel(Theme.Panel);
            Label label = panel.Label(text, Theme.Body with { Size = 44, Color = Theme.Text }, Side.Middle);
            label.Wraps = true;
            label.Fill(120, 80, 120, 260);
            panel.Button("Close", game.Window.Close, style: Theme.Title).At(Side.Bottom, 0, 90, 420, 130).WithKey(Key.Enter);
            game.Tweens.Call(root, MaxTime, game.Window.Close).OnRealTime();
        })));
        game.Play();
    }
}
