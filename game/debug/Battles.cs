/// <summary>Starts real battles for scenes, tests and benchmarks in the same way as the town. The managers must exist.</summary>
public static class Battles
{
    /// <summary>True if the battle has been won or lost.</summary>
    public static bool IsOver => EnemySpawner.Instance is { gameWon: true } or { gameLost: true };

    /// <summary>Share of the main building's health that is left, from 0 to 1.</summary>
    public static float BaseHealth => MainBuilding.Instance is { } building ? building.CurrentHealth / building.MaxHealth : 0;

    private static Container Services => Game.Current.Scenes.Persistent.Container;

    /// <summary>Saves wave and gun, and loads the battle.</summary>
    /// <returns>Completed when the loading screen starts to fade out.</returns>
    public static Task Start(int wave = 1, int gunLevel = 1, MapZoneData? zone = null)
    {
        ProgressManager.Instance.SetCurrentWave(wave);
        Services.Get<Inventory>().MainBase.MainGun.EquippedItem!.Level.Value = gunLevel;

        var ready = new TaskCompletionSource();
        ILoadingScreen screen = Services.Get<ILoadingScreen>();
        screen.Completed += Finish;
        ISceneLoader loader = Services.Get<ISceneLoader>();
        if (zone is not null)
            loader.AddBindingsToNextScene(() => new LevelData { ConquerZoneData = zone });
        loader.LoadSceneAsync(SceneNames.Battle).Forget();
        return ready.Task;

        void Finish(ILoadingScreen _)
        {
            screen.Completed -= Finish;
            ready.SetResult();
        }
    }

    /// <summary>Does the same as <see cref="Start"/>, and runs frames until base and enemies can be used.</summary>
    public static void Open(HeadlessGame game, int wave, int gunLevel = 1, MapZoneData? zone = null)
    {
        Task loading = Start(wave, gunLevel, zone);
        while (!loading.IsCompleted || !MainBuilding.Instance.Exists() || !EnemyManager.Instance.Exists())
            game.RunFrames();
    }
}
