/// <summary>
/// Shows the progress of the start-up: the first half by time, the second half by the initialised managers. Then loads
/// the town or starts the first tutorial.
/// </summary>
public sealed class InitManager : Component
{
    private const float Pause = 0.2f, MaxConfigWait = 5;

    public required SceneObject mainManager { get; init; }
    public required Meter loadingSlider { get; init; }
    public required Label percentText { get; init; }
    public float percentToStopAt { get; init; } = 50;

    private ISceneLoader _sceneLoader = null!;
    private ITutorialRunner _tutorialRunner = null!;
    private TutorialCollection _tutorialCollection = null!;
    private ICloudStorageAutoSaver _cloudStorageAutoSaver = null!;
    private PlayerCache _playerCache = null!;
    private Settings _settings = null!;

    /// <summary>Converts a map number from the remote configuration, which starts at 1 and may be too high, to a valid index.</summary>
    public static int IndexOfMap(int number, int maps) => Math.Max(0, Math.Min(number, maps) - 1);

    [Inject]
    private void Construct(
        ISceneLoader sceneLoader,
        ITutorialRunner tutorialRunner,
        TutorialCollection tutorialCollection,
        ICloudStorageAutoSaver cloudStorageAutoSaver,
        PlayerCache cache,
        Settings settings)
    {
        _sceneLoader = sceneLoader;
        _tutorialRunner = tutorialRunner;
        _tutorialCollection = tutorialCollection;
        _cloudStorageAutoSaver = cloudStorageAutoSaver;
        _playerCache = cache;
        _settings = settings;
    }

    protected override void OnFirstFrame() => StartRoutine(Load());

    private IEnumerator<Wait> Load()
    {
        Manager[] managers = [.. mainManager.AllInChildren<Manager>()];
        Show(0);
        yield return Wait.Seconds(Pause);

        float time = 0;
        for (float value = 0; value < percentToStopAt; Show(MathF.Min(value, percentToStopAt)))
        {
            yield return Wait.NextFrame;
            time += Clock.Delta;
            value += time;              // accelerates
        }
        yield return Wait.Seconds(Pause);
        if (mainManager.Exists())       // destroyed if the start-up scene has been loaded again
            mainManager.SetActive(true);

        int ready;
        do
        {
            yield return Wait.NextFrame;
            ready = managers.Count(manager => manager.IsInited || !manager.Exists());
            Show(managers.Length == 0 ? 100 : percentToStopAt + ((100 - percentToStopAt) * ready / managers.Length));
        }
        while (ready < managers.Length);
        yield return Wait.Seconds(Pause);

        Task autosaver = _cloudStorageAutoSaver.ActivateWithManualResolveForFirstTime();
        Routine configuration = StartRoutine(WaitForConfiguration());
        yield return Wait.Until(() => autosaver.IsCompleted);
        if (autosaver.Exception is { } exception)
            Game.Current.Log.Error("Loading the cloud save", exception);        // the game continues with the local save
        yield return Wait.For(configuration);

        if (_tutorialCollection.BeginGameTutorial.IsCompleted)
            _sceneLoader.LoadSceneAsync(SceneNames.Menu).Forget(this);
        else
            _tutorialRunner.Run(_tutorialCollection.BeginGameTutorial);
    }

    /// <summary>Applies the remote configuration. Only used at the very first start.</summary>
    private IEnumerator<Wait> WaitForConfiguration()
    {
        if (!_playerCache.RemoteConfigCache.IsFirstGameOpen.Value)
            yield break;
        double end = Clock.RealNow + MaxConfigWait;
        while (!RemoteConfigManager.Loaded && !Clock.HasReachedReal(end))
            yield return Wait.NextFrame;

        _playerCache.RemoteConfigCache.IsFirstGameOpen.Value = false;
        _settings.chosenMap.Value = IndexOfMap(RemoteConfigManager.GetInt("chosenMap", 1), SettingsManager.Instance.GetMapsCount());
        _settings.controlsType.Value = RemoteConfigManager.GetEnum("controlsType", Settings.ControlsType.Tap);
    }

    private void Show(float percent)
    {
        loadingSlider.Set(percent, 100);
        percentText.Text = $"{percent:F0}%";
    }
}
