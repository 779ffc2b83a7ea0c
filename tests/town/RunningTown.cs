namespace Tests.Town;

/// <summary>The real town scene without a window, used as a player would.</summary>
public sealed class RunningTown : IDisposable
{
    /// <param name="wave">Current wave. The way to the town opens with wave 5.</param>
    /// <param name="gold">Gold of the player.</param>
    /// <param name="crystals">Crystals of the player.</param>
    /// <param name="prepare">Changes save and settings before the town opens.</param>
    /// <param name="video">Shows rewarded videos. Null: none are offered.</param>
    public RunningTown(int wave = 6, int gold = 0, int crystals = 0, Action? prepare = null, IRewardedVideo? video = null)
    {
        Game.Scenes.Load(new SceneTemplate("Start", _ => ManagersStarter.All.Instantiate()));
        Game.RunFrames(2);
        prepare?.Invoke();
        Task ready = Towns.Open(wave, gold, crystals, video);
        while (!ready.IsCompleted)
            Game.RunFrames();
    }

    public HeadlessGame Game { get; } = new(BootstrapInstaller.Install);

    public static MainMenu Menu => MainMenu.Instance!;

    public static MainMenuPanels Panels => MainMenuPanels.Instance!;

    /// <summary>Clicks on a button or an object of the scene, and waits until the camera stands still.</summary>
    public void Click(EngineObject target, float wait = 0.7f)
    {
        FakeMouse.Click(target);
        Game.Run(wait);
    }

    /// <inheritdoc cref="Click"/>
    public void Tap(Key key, float wait = 0.7f)
    {
        Game.Keyboard.Tap(key);
        Game.Run(wait);
    }

    public void Dispose() => Game.Dispose();
}
