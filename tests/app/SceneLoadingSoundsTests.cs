namespace Tests.App;

public class SceneLoadingSoundsTests
{
    [Fact]
    public void Looping_sounds_end_even_if_the_next_scene_loads_before_they_have_faded_out()
    {
        using var game = new HeadlessGame(container =>
        {
            container.Bind(new Settings("settings", "Settings"));
            container.Bind<ILoadingScreen>(_ => LoadingScreens.Standard.Instantiate().Get<Orvane.UI.LoadingScreen>()!).Eager();
            container.Bind<ISceneLoader, Orvane.SceneManagemant.SceneLoader>().Eager();
            container.Bind<SceneLoadingSoundsReleaser, SceneLoadingSoundsReleaser>().Eager();
        });
        game.Assets.Add("battle", () => new SceneTemplate("battle", _ => { }));
        AudioManagers.Standard.Instantiate().Get<AudioManager>()!.Init();
        var loader = game.Scenes.Active.Container.Get<ISceneLoader>();
        var covering = new TaskCompletionSource();
        game.Scenes.Active.Container.Get<ILoadingScreen>().Observ(covering.Task);
        game.Run(seconds: 0.5f);

        Voice loop = new AudioEvent { AudioClips = [new SoundClip("loop", 1)] }.Play(loop: true);
        Task load = loader.LoadSceneAsync("battle");
        game.Run(seconds: 0.2f);
        Assert.Equal((true, "battle", false), (load.IsCompletedSuccessfully, game.Scenes.Active.Name, loop.IsPlaying));
        game.Run(seconds: 0.3f);
        Assert.Equal(0, game.Voices.Effects.Decibels);
        covering.SetResult();
    }
}
