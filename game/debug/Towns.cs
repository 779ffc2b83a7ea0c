/// <summary>Opens the real town for developer scenes, tests and benchmarks. The managers must exist.</summary>
public static class Towns
{
    private static Container Services => Game.Current.Scenes.Persistent.Container;

    /// <summary>Saves wave and money, and loads the town.</summary>
    /// <param name="wave">Current wave.</param>
    /// <param name="gold">Gold of the player.</param>
    /// <param name="crystals">Crystals of the player.</param>
    /// <param name="video">Shows rewarded videos in this town. Null: none are offered.</param>
    /// <returns>Completed when the loading screen has closed.</returns>
    public static Task Open(int wave, int gold, int crystals, IRewardedVideo? video = null)
    {
        ProgressManager.Instance.SetCurrentWave(wave);
        ProgressManager.Instance.SaveResources(gold, crystals);
        return Load(SceneNames.Menu, video);
    }

    /// <summary>Opens the Moon.</summary>
    /// <param name="hours">Hours since the zones were won.</param>
    /// <param name="won">Guids of the zones that are completed.</param>
    /// <returns>Completed when the loading screen has closed.</returns>
    public static Task OpenMoon(double hours = 0, params string[] won)
    {
        PlanetData moon = ProgressManager.Instance.PrefabsProvider.Planets[0];
        foreach (Zone zone in moon.Zones.Where(zone => won.Contains(zone.Guid)).Select(zone => zone.InvZone))
        {
            zone.IsCompleted.Value = true;
            zone.LastSeen.Value = Game.Current.Clock.LocalDate.AddHours(-hours);
        }
        return Load(moon.SceneName);
    }

    /// <summary>Loads a scene between two battles.</summary>
    /// <returns>Completed when the loading screen has closed.</returns>
    public static Task Load(string scene, IRewardedVideo? video = null)
    {
        var ready = new TaskCompletionSource();
        ILoadingScreen screen = Services.Get<ILoadingScreen>();
        screen.FullHided += Finish;
        ISceneLoader loader = Services.Get<ISceneLoader>();
        if (video is not null)
            loader.AddBindingsToNextScene(() => video);
        loader.LoadSceneAsync(scene).Forget();
        return ready.Task;

        void Finish(ILoadingScreen _)
        {
            screen.FullHided -= Finish;
            ready.SetResult();
        }
    }
}
