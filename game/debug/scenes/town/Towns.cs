/// <summary>Opens the real town scene for developer scenes, tests and benchmarks. The managers must have started.</summary>
public static class Towns
{
    private static Container Services => Game.Current.Scenes.Persistent.Container;

    /// <summary>Writes wave and money into the save, and loads the town.</summary>
    /// <param name="wave">Current wave.</param>
    /// <param name="gold">Gold of the player.</param>
    /// <param name="crystals">Crystals of the player.</param>
    /// <param name="video">Shows rewarded videos in this town. Null: none are offered.</param>
    /// <returns>Ends when the loading screen has gone.</returns>
    public static Task Open(int wave, int gold, int crystals, IRewardedVideo? video = null)
    {
        ProgressManager.Instance.SetCurrentWave(wave);
        ProgressManager.Instance.SaveResources(gold, crystals);

        var ready = new TaskCompletionSource();
        ILoadingScreen screen = Services.Get<ILoadingScreen>();
        screen.FullHided += Finish;
        ISceneLoader loader = Services.Get<ISceneLoader>();
        if (video is not null)
            loader.AddBindingsToNextScene(() => video);
        loader.LoadSceneAsync("MainScene").Forget();
        return ready.Task;

        void Finish(ILoadingScreen _)
        {
            screen.FullHided -= Finish;
            ready.SetResult();
        }
    }
}
