namespace Tests.App;

public class SceneLoaderTests : IDisposable
{
    private readonly HeadlessGame _game = new(container =>
    {
        container.Bind<ILoadingScreen>(_ => LoadingScreens.Standard.Instantiate().Get<Orvane.UI.LoadingScreen>()!).Eager();
        container.Bind<ISceneLoader, Orvane.SceneManagemant.SceneLoader>().Eager();
        container.Bind<SceneLoader, SceneLoader>().Eager();
        container.Bind<LoadingScreen, LoadingScreen>().Eager();
    });

    private readonly List<string> _journal = [];

    public SceneLoaderTests()
    {
        foreach (string name in new[] { "town", "battle", "moon" })
            _game.Assets.Add(name, () => new SceneTemplate(name, scene => scene.Add(name, o => o.Add(new Engine.Tests.Probe(name, [])))));
        _game.Scenes.Load(_game.Assets.Load<SceneTemplate>("town").Result!);
        _game.Run(0.5f);

        Loader.SceneLoadingRequested += args => Note("requested", args);
        Loader.SceneLoading += args => Note("loading", args);
        Loader.SceneLoaded += args => Note("loaded", args);
        Loader.SceneLoadedAndActivated += args => Note("activated", args);
        PauseStack.PauseChanged += isPaused => _journal.Add(isPaused ? "paused" : "unpaused");
    }

    private static ISceneLoader Loader => SceneLoader.Instance;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Two_requests_in_one_frame_load_once_and_both_end()
    {
        Task first = Loader.LoadSceneAsync("battle"), second = Loader.LoadSceneAsync("moon");
        _game.Run(2);

        Assert.True(first.IsCompletedSuccessfully && second.IsCompletedSuccessfully);
        Assert.Equal("battle", _game.Scenes.Active.Name);
        Assert.Equal(["requested battle", "paused", "loading battle", "loaded battle", "unpaused", "activated battle"], _journal);
    }

    [Fact]
    public void A_handler_can_load_another_scene_instead()
    {
        Loader.SceneLoadingRequested += args =>
        {
            if (args.ToScene != "battle")
                return;
            args.Cancelled = true;
            Loader.LoadSceneAsync("moon").Forget();
        };
        Loader.LoadSceneAsync("battle").Forget();
        _game.Run(2);
        Assert.Equal("moon", _game.Scenes.Active.Name);
    }

    [Fact]
    public void A_prepared_request_that_is_cancelled_is_not_loaded_by_the_next_reload()
    {
        Loader.SceneLoadingRequested += args => args.Cancelled = args.ToScene == "battle";
        Loader.LoadSceneAsync(new SceneLoadingArgs("town", "battle", null)).Forget();
        _game.Run(2);
        Loader.ReloadSceneAsync().Forget();
        _game.Run(2);
        Assert.Equal(["requested battle", "requested town", "paused", "loading town", "loaded town", "unpaused", "activated town"], _journal);
    }

    [Fact]
    public void Bindings_added_after_the_call_reach_the_scene_and_the_last_one_is_used()
    {
        Loader.LoadSceneAsync("battle").Forget();
        int asked = 0;
        Loader.AddBindingsToNextScene(() => "old").AddBindingsToNextScene(() => $"new {++asked}");
        _game.Run(2);
        Assert.Equal("new 1", _game.Scenes.Active.Container.Get<string>());

        Loader.LoadSceneAsync("moon").Forget();
        _game.Run(2);
        Assert.False(_game.Scenes.Active.Container.IsBound<string>());
    }

    [Fact]
    public void Failures_leave_neither_the_loading_screen_nor_the_pause_active()
    {
        Action<SceneLoadingArgs> fail = _ => throw new InvalidOperationException("on purpose");
        Loader.SceneLoadingRequested += fail;
        Assert.False(RunFailing(Loader.LoadSceneAsync("battle")).IsCompletedSuccessfully);
        Loader.SceneLoadingRequested -= fail;

        Task lost = RunFailing(Loader.LoadSceneAsync("nowhere"));
        Assert.Contains("nowhere", lost.Exception!.Message);
        Assert.Equal(("town", false, 1f), (_game.Scenes.Active.Name, PauseStack.IsGamePaused, _game.Clock.Scale));

        Loader.SceneLoading += fail;
        Loader.SceneLoaded += fail;
        Loader.SceneLoadedAndActivated += fail;
        LoadingScreen.Instance.Queque(Task () => throw new InvalidOperationException("on purpose"));
        Assert.True(RunFailing(Loader.LoadSceneAsync("battle")).IsCompletedSuccessfully);
        Assert.Equal(("battle", false, false), (_game.Scenes.Active.Name, PauseStack.IsGamePaused, LoadingScreen.Instance.IsInProcess));
    }

    [Fact]
    public void Loading_screen_also_waits_for_tasks_that_are_added_while_it_waits()
    {
        ILoadingScreen screen = LoadingScreen.Instance;
        TaskCompletionSource first = new(), second = new();
        screen.Observ(first.Task);
        _game.Run(0.5f);
        screen.Queque(() => second.Task);
        first.SetResult();
        _game.Run(1);
        Assert.True(screen.IsFullFaded);

        second.SetResult();
        _game.Run(0.3f);
        Assert.True(screen.IsFullHided);
    }

    [Fact]
    public void Second_splash_screen_replaces_the_first()
    {
        Template picture = Template.Of("picture", _ => { });
        var screen = (Orvane.UI.LoadingScreen)LoadingScreen.Instance;
        SceneObject first = screen.SetSplashScreen(picture), second = screen.SetSplashScreen(picture);
        Assert.False(first.IsSwitchedOn);
        screen.RemoveSplashScreen(picture);
        screen.RemoveSplashScreen(picture);
        _game.RunFrames();
        Assert.Equal((true, true, false), (first.Exists(), first.IsSwitchedOn, second.Exists()));
    }

    private Task RunFailing(Task load)
    {
        for (int i = 0; i < 100; i++)
        {
            try
            {
                _game.RunFrames();
            }
            catch (LoggedErrorException exception)
            {
                Assert.Contains("on purpose", exception.Message);
            }
        }
        return load;
    }

    private void Note(string stage, SceneLoadingArgs args) => _journal.Add($"{stage} {args.ToScene}");
}
