/// <summary>Opens the real town scene for developer scenes, tests and benchmarks. The managers must have started.</summary>
public static class Towns
{
    private static Container Services => Game.Current.Scenes.Persistent.Container;

    /// <summary>Writes wave and money into the save, and loads the town.</summary>
    /// <returns>Ends when the loading screen has gone.</returns>
    public static Task Open(int wave, int gold, int crystals)
    {
        ProgressManager.Instance.SetCurrentWave(wave);
        ProgressManager.Instance.SaveResources(gold, crystals);

        var ready = new TaskCompletionSource();
        ILoadingScreen screen = Services.Get<ILoadingScreen>();
        screen.FullHided += Finish;
        Services.Get<ISceneLoader>().LoadSceneAsync("MainScene").Forget();
        return ready.Task;

        void Finish(ILoadingScreen _)
        {
            screen.FullHided -= Finish;
            ready.SetResult();
        }
    }
}
