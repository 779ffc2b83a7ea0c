namespace Tests.Battle;

/// <summary>The real battle scene after its loading screen has closed, controlled with mouse and keys.</summary>
public sealed class RunningBattle : IDisposable
{
    public HeadlessGame Game { get; }

    /// <param name="prepare">Changes save and settings before the battle.</param>
    /// <param name="video">Shows rewarded videos.</param>
    public RunningBattle(Action? prepare = null, IRewardedVideo? video = null)
    {
        Game = new HeadlessGame(container =>
        {
            BootstrapInstaller.Install(container);
            if (video is not null)
                container.Bind(video);
        });
        Game.Scenes.Load(new SceneTemplate("Start", _ => ManagersStarter.All.Instantiate()));
        Game.RunFrames(2);
        prepare?.Invoke();
        Start();
    }

    public ISceneLoader Loader => Game.Scenes.Persistent.Container.Get<ISceneLoader>();

    public static bool IsFiring => MainGun.Instance!.shooting;

    public void Start(MapZoneData? zone = null, int wave = 1)
    {
        Task ready = Battles.Start(wave, zone: zone);
        RunUntil(() => ready.IsCompleted);
        Game.Run(0.5f);
    }

    public static T Find<T>() where T : class => UIManager.Instance!.Object.GetInChildren<T>(withInactive: true)!;

    public void Click(Component control, int times = 1)
    {
        Game.Pointers.Move(new Vector2(control.Transform.Position.X, control.Transform.Position.Y));
        for (int i = 0; i < times; i++)
        {
            Game.Pointers.Press();
            Game.Pointers.Release();
            Game.RunFrames();
        }
    }

    /// <summary>Presses the mouse button in the middle of the field and holds it. Returns the position.</summary>
    public Vector2 Hold()
    {
        var middle = new Vector2(Game.Window.Width, Game.Window.Height) / 2;
        Game.Pointers.Move(middle);
        Game.Pointers.Press();
        Game.Run(0.3f);
        return middle;
    }

    /// <summary>Presses a key, and waits until the animation of an opened panel has ended.</summary>
    public void Tap(Key key)
    {
        Game.Keyboard.Tap(key);
        Game.Run(0.4f);
    }

    /// <returns>Elapsed seconds.</returns>
    public float RunUntil(Func<bool> isSo)
    {
        int frames = 0;
        for (; !isSo(); frames++)
        {
            Assert.True(frames < 1000, "It does not happen.");
            Game.RunFrames();
        }
        return frames * HeadlessGame.FrameLength;
    }

    public void Dispose() => Game.Dispose();
}
