namespace Tests.App;

public class StartUpTests
{
    [Fact]
    public void A_manager_that_fails_is_logged_once_and_does_not_block_the_start()
    {
        using HeadlessGame game = StartedGame.Begin();
        game.Scenes.Load(InitScenes.InitScene with
        {
            Build = scene =>
            {
                InitScenes.InitScene.Build(scene);
                scene.Roots[0].AddChild("Broken", o => o.Add(new BrokenManager())).SetSiblingIndex(1);
            },
        });
        game.RunFrames();
        Assert.Equal(1, ManagersHolderSingleton.ManagersLoaded);
        game.RunFrame(HeadlessGame.FrameLength);
        Assert.StartsWith("Broken failed to load, Reason: ", Assert.Single(game.TakeErrors()));

        game.RunFrames(ManagersHolderSingleton.TotalManagers - 3);
        Assert.False(ManagersHolderSingleton.IsLoadComplete);
        game.RunFrames();
        Assert.True(ManagersHolderSingleton.IsLoadComplete);
        game.RunUntilUncovered("MainScene");
    }

    [Fact]
    public void Managers_in_a_chain_are_all_initialised_when_their_holder_is_created()
    {
        using HeadlessGame game = StartedGame.Begin();
        ManagersHolderSingleton.SteppedLoad = false;
        game.Scenes.Load(InitScenes.InitScene);
        game.RunFrames();
        Assert.Equal((true, ManagersHolderSingleton.TotalManagers), (ManagersHolderSingleton.IsLoadComplete, ManagersHolderSingleton.ManagersLoaded));
    }

    [Fact]
    public void Second_start_up_scene_keeps_the_first_managers()
    {
        using HeadlessGame game = StartedGame.InMenu();
        (AssetManager assets, SettingsManager settings) = (AssetManager.Instance, SettingsManager.Instance);
        settings.SetMusicVolume(50);

        SceneLoader.Instance.LoadSceneAsync("InitScene").Forget();
        game.RunUntilUncovered("InitScene");
        game.RunUntilUncovered("MainScene");
        Assert.True(assets.Exists());
        Assert.Equal((assets, settings), (AssetManager.Instance, SettingsManager.Instance));
        Assert.Equal(-13.86f, game.Voices.Music.Decibels, 0.01f);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_start_waits_for_the_cloud_and_continues_after_a_failure(bool fails)
    {
        var answer = new TaskCompletionSource();
        using HeadlessGame game = StartedGame.Begin(rebind: container => container.Bind<ICloudStorageAutoSaver>(new Cloud(answer.Task)));
        game.Run(seconds: 5);
        Assert.Equal("InitScene", game.Scenes.Active.Name);

        _ = fails ? answer.TrySetException(new IOException("on purpose")) : answer.TrySetCanceled();
        game.RunFrame(HeadlessGame.FrameLength);
        Assert.Equal(fails ? 1 : 0, game.TakeErrors().Length);
        game.RunUntilUncovered("MainScene");
    }

    [Theory]
    [InlineData(9, 3, 2)]
    [InlineData(2, 3, 1)]
    [InlineData(0, 3, 0)]
    [InlineData(1, 0, 0)]
    public void The_configured_map_number_starts_at_1_and_is_clamped_to_the_list(int number, int maps, int index) =>
        Assert.Equal(index, InitManager.IndexOfMap(number, maps));

    private sealed class BrokenManager : Manager
    {
        protected override void InitManager() => throw new InvalidOperationException("on purpose");
    }

    private sealed class Cloud(Task answer) : ICloudStorageAutoSaver
    {
        public ICloudAuth Auth => throw new NotSupportedException();

        public ICloudStorage CloudStorage => throw new NotSupportedException();

        public Task ActivateWithManualResolveForFirstTime() => answer;

        public Task ActivateWithManualResolve() => Task.CompletedTask;

        public void ActivateWitroutResolution() { }

        public void ActivateWithAutoResolveFromCloud() { }
    }
}
