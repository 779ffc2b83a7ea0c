namespace Tests.App;

/// <summary>Scene changes in the whole game: start, menu, battle and back.</summary>
public sealed class GameSceneTests : IDisposable
{
    private readonly HeadlessGame _game = StartedGame.Begin();
    private readonly List<string> _journal = [];
    private long _lastFrame = -1;

    public void Dispose() => _game.Dispose();

    /// <summary>Each expected line lists the events of one frame. Frames without events have no line.</summary>
    [Fact]
    public void Start_up_steps_run_in_order()
    {
        Listen();
        _game.RunFrames();
        foreach (Manager manager in ManagersHolderSingleton.Instance!.Object.AllInChildren<Manager>().Where(manager => !manager.IsInited))
            manager.OnInitComplete += () => Note(manager.Object.Name);
        _game.RunUntilUncovered("MainScene");
        Assert.Equal(
        [
            "InitScene stands, InitScene is active",
            "Assets", "Audio", "Settings", "Device time", "Progress", "Ads", "Backend", "Busy overlay",
            "MainScene requested, paused, screen begins",
            "screen covers, MainScene loading",
            "MainScene stands, MainScene is active, MainScene loaded to the menu's music, unpaused, MainScene activated",
            "screen completed, windows asked",
            "screen hidden",
        ], Take());

        SceneObject battle = _game.Find("Battle");
        for (int press = 0; press < 5; press++)
        {
            FakeMouse.Click(battle);
            _game.RunFrames(press % 2);
        }
        Assert.True(_game.Voices.PlayingCount > 0, "The click is heard.");
        _game.RunUntilUncovered("GameScene");
        Assert.Equal(
        [
            "screen begins",
            "screen covers",
            "GameScene requested, paused",
            "GameScene loading",
            "GameScene stands, GameScene is active, GameScene loaded to the battle's music, unpaused, GameScene activated",
            "windows asked",
            "screen completed",
            "screen hidden",
        ], Take());

        SceneLoader.Instance.LoadSceneAsync("MainScene").ContinueWith(_ => Note("caller goes on"), TaskContinuationOptions.ExecuteSynchronously);
        _game.RunUntilUncovered("MainScene");
        Assert.Equal(
        [
            "MainScene requested, paused, screen begins",
            "screen covers, MainScene loading",
            "MainScene stands, MainScene is active, MainScene loaded to the menu's music, unpaused, MainScene activated, caller goes on",
            "screen completed, windows asked",
            "screen hidden",
        ], Take());
    }

    [Fact]
    public void Loading_an_unknown_scene_logs_an_error_and_changes_nothing()
    {
        _game.RunUntilUncovered("MainScene");
        Voice loop = TurretLoops.Flame.Play(loop: true);
        Listen();

        SynchronizationContext.SetSynchronizationContext(_game.MainThread);     // otherwise the exception would reach the test runner
        SceneLoader.Instance.LoadSceneAsync("Nowhere").Forget();
        Assert.Contains("\"Nowhere\"", Assert.Throws<LoggedErrorException>(() => _game.Run(1)).Message);
        _game.Run(1);
        Assert.Empty(_journal);
        Assert.Equal((true, 0), (loop.IsPlaying, _game.Voices.Effects.Decibels));

        SceneLoader.Instance.LoadSceneAsync("EmptyScene").Forget();
        _game.RunUntilUncovered("EmptyScene");
    }

    [Theory]
    [InlineData("GameScene")]
    [InlineData("ConquerMapScene-Worlds")]
    public void A_scene_that_is_left_while_it_is_set_up_does_not_hold_the_loading_screen(string scene)
    {
        _game.RunUntilUncovered("MainScene");
        Task load = SceneLoader.Instance.LoadSceneAsync(scene);
        _game.RunUntil(() => load.IsCompleted);
        Assert.True(LoadingScreen.Instance.IsInProcess);
        SceneLoader.Instance.LoadSceneAsync("MainScene").Forget();
        _game.RunUntilUncovered("MainScene");
    }

    [Fact]
    public void No_pause_is_possible_while_a_window_is_open_in_the_battle()
    {
        _game.RunUntilUncovered("MainScene");
        Tap(Key.Enter);
        _game.RunUntilUncovered("GameScene");
        StackWindow.Open();
        _game.Run(0.5f);
        Tap(Key.P);
        Assert.False(PauseStack.IsGamePaused);
        Tap(Key.Escape);
        Assert.Equal((false, false), (WindowManager.Utility.IsAnyWindowOpened, PauseStack.IsGamePaused));
        Tap(Key.P);
        Assert.True(PauseStack.IsGamePaused);

        StackWindow.Open();
        _game.Run(0.5f);
        UIManager.Instance!.pausePanel.Exit.Click();
        _game.RunUntilUncovered("MainScene");
        Assert.Equal((false, true, 0), (PauseStack.IsGamePaused, PauseStack.IsPausingAllowed, WindowManager.Utility.ActiveWindowsCount));
        FakeMouse.Click(_game.Find("Battle"));
        _game.RunUntilUncovered("GameScene");
    }

    private void Tap(Key key)
    {
        _game.Keyboard.Tap(key);
        _game.Run(0.6f);
    }

    private void Listen()
    {
        _game.Scenes.Loaded += scene => Note($"{scene.Name} stands");
        _game.Scenes.ActiveChanged += scene => Note($"{scene.Name} is active");
        ISceneLoader loader = SceneLoader.Instance;
        loader.SceneLoadingRequested += args => Note($"{args.ToScene} requested");
        loader.SceneLoading += args => Note($"{args.ToScene} loading");
        loader.SceneLoaded += args => Note($"{args.ToScene} loaded to the {(AudioManager.Instance!.Snapshot.GameplayLevel > 0 ? "battle" : "menu")}'s music");
        loader.SceneLoadedAndActivated += args => Note($"{args.ToScene} activated");
        ILoadingScreen screen = LoadingScreen.Instance;
        screen.Begins += _ => Note("screen begins");
        screen.FullFaded += _ => Note("screen covers");
        screen.Completed += _ => Note("screen completed");
        screen.FullHided += _ => Note("screen hidden");
        PauseStack.PauseChanged += isPaused => Note(isPaused ? "paused" : "unpaused");
        WindowManager.WindowsQuqueAutoExequtingValidation += _ => Note("windows asked");
    }

    private void Note(string what)
    {
        if (_game.Clock.Frame == _lastFrame)
            _journal[^1] += $", {what}";
        else
            _journal.Add(what);
        _lastFrame = _game.Clock.Frame;
    }

    private string[] Take()
    {
        string[] lines = [.. _journal];
        _journal.Clear();
        return lines;
    }
}
