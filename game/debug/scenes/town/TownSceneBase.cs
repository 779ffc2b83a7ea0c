/// <summary>Opens the real town or a map of planets, with keys that change the progress: see <see cref="TownKeys"/>.</summary>
public abstract class TownSceneBase : DeveloperScene
{
    private const float BetweenClicks = 0.8f;

    private Task? _opening;

    protected static MainMenu Menu => MainMenu.Instance!;

    protected static MainMenuPanels Panels => MainMenuPanels.Instance!;

    protected bool IsOpen => _opening is { IsCompleted: true };

    protected override void Build(Scene scene)
    {
        TownKeys keys = ManagersStarter.All.Instantiate().Add(new TownKeys());
        Game.Current.Tweens.Call(keys, 0, () => _opening = Open());
    }

    /// <summary>Prepares the save, and opens the town or a map.</summary>
    protected abstract Task Open();

    /// <summary>Creates a view of the town that clicks several objects one after another.</summary>
    protected View View(string name, params Func<EngineObject>[] clicks) => new(name, 3 + (clicks.Length * BetweenClicks), () => Then(() =>
    {
        for (int i = 0; i < clicks.Length; i++)
        {
            Func<EngineObject> target = clicks[i];
            Game.Current.Tweens.Call(Menu, i * BetweenClicks, () => FakeMouse.Click(target()));
        }
    }));

    /// <summary>Runs once the scene is open.</summary>
    protected void Then(Action action) => DoThen(action).Forget();

    private async Task DoThen(Action action)
    {
        while (!IsOpen)
            await Task.Yield();
        action();
    }
}
