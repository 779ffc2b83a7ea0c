/// <summary>
/// Runs a battle: creates the player's base from the save, sends the enemy groups of the level, and decides who wins.
/// </summary>
public sealed partial class EnemySpawner : SceneSingleton<EnemySpawner>, ILevelDataProvider
{
    private const float VictoryDelay = 2, GroupLoadingDelay = 1;

    /// <summary>Flat box of 1 × 1, scaled to a strip.</summary>
    public required Template spawnBoxPrefab { get; init; }

    /// <summary>Main building, turret slots and extension slots.</summary>
    public required Template turretSlotsPrefab { get; init; }

    /// <summary>Position of the base relative to the upper right corner of the visible ground.</summary>
    public required Vector3 turretsOffsetFromCorner { get; init; }

    public required BattleWarmUp WarmUp { get; init; }

    private readonly ItemTemplateLoader _operations = new();
    private readonly List<EnemyBase> _bases = [];
    private ISceneLoader _sceneLoader = null!;
    private ILoadingScreen _loadingScreen = null!;
    private StorageContainer _storage = null!;
    private LevelData? _levelData;
    private EnemyGroup[] _enemyGroups = [];
    private Vector3[] _enemyGroupSpawns = [];
    private SpawnBox[] _spawnBoxes = [];
    private MainBuilding? _mainBuilding;
    private int _levelNumber;
    private bool _isDebugWave;
    private bool _gameStarted;
    private bool _levelEnded;

    public event Action? LevelWin;
    public event Action? LevelLost;

    /// <summary>Turret slots in the order of the save.</summary>
    public IReadOnlyList<TurretSlot> turretSlots { get; private set; } = [];

    public bool gameWon { get; private set; }
    public bool gameLost { get; private set; }
    public LevelData? LevelData => _levelData;
    public bool IsValid => this.Exists() && _levelData is not null;

    private MapZoneData? Zone => _levelData?.ConquerZoneData;

    /// <summary>False once the main building is destroyed, even if the last enemy dies at the same time.</summary>
    private bool CanBeWon => !gameWon && !gameLost && _mainBuilding is { IsDemolished: false };

    private static WaveData Data => AssetManager.Instance.GetWaveData();

    [Inject]
    private void Construct(ILoadingScreen loadingScreen, ISceneLoader sceneLoader, StorageContainer storage, LevelData? levelData)
    {
        (_loadingScreen, _sceneLoader, _storage, _levelData) = (loadingScreen, sceneLoader, storage, levelData);
        if (ProgressManager.Instance is { } progress)
            progress.LevelDataProvider = this;
    }

    /// <summary>Wins the battle as if the last enemy had just died.</summary>
    public void Win() => StartRoutine(Victory());

    public void Restart()
    {
        FragmentPool.Instance!.DeactivateFragments();
        _sceneLoader.LoadSceneAsync(SceneNames.Menu).Forget(this);
    }

    public static void SetMap() => SettingsManager.SpawnChosenMap();

    public void Defeat()
    {
        PauseStack.Scaler.Clear();
        if (gameWon || gameLost)
            return;
        gameLost = true;
        EventManager.Instance!.DisableGunsShooting(true);           // no turret fires behind the panel
        EventManager.Instance.LevelEnded();
        ResourceManager.Instance?.HideUI();
        LevelLost?.Invoke();
        PassResult(LevelResult.Lost);
    }

    protected override void OnBecameInstance() => _loadingScreen.Observ(SetUpAsync());

    protected override void OnShown()
    {
        EventManager.OnDefeat += Defeat;
        Game.Current.Window.Ending += ClearOnClosing;
        UntilHidden(() =>
        {
            EventManager.OnDefeat -= Defeat;
            Game.Current.Window.Ending -= ClearOnClosing;
        });
    }

    protected override void OnPhysicsStep()
    {
        if (_gameStarted && _levelEnded && CanBeWon && !PauseStack.IsGamePaused && EnemyManager.Instance!.GetActiveCount() == 0)
            StartRoutine(Victory());
    }

    protected override void OnRemoved()
    {
        foreach (EnemyGroup group in _enemyGroups.Distinct())
            group.ReleasePrefabs();
        _operations.Release();
        if (ProgressManager.Instance is { } progress && progress.LevelDataProvider == this)
            progress.LevelDataProvider = null;
    }

    private IEnumerator<Wait> Victory()
    {
        if (!CanBeWon)
            yield break;
        gameWon = true;
        EventManager.Instance!.LevelEnded();
        LevelWin?.Invoke();
        yield return Wait.Seconds(VictoryDelay);

        ResourceManager.Instance?.HideUI();
        EventManager.Instance.GameWon();
        PassResult(LevelResult.Win);
        ClearLevel();
    }

    /// <summary>Marks the wave or zone as won in the save, in the same frame in which the reward is paid. Further calls have no effect.</summary>
    private void ClearLevel()
    {
        if (Zone is { Planet: { } planet } zone)
        {
            Zone saved = _storage.GameProgress.Planets[planet.Guid][zone.Guid];
            if (saved.IsCompleted.Value)
                return;
            saved.IsCompleted.Value = true;
            saved.LastSeen.Value = Clock.LocalDate;
        }
        else if (!_isDebugWave)
        {
            ProgressManager.Instance.LevelCleared(_levelNumber);
        }
    }

    /// <summary>Saves a victory if the game closes during <see cref="VictoryDelay"/>.</summary>
    private void ClearOnClosing(GameWindow window)
    {
        if (!gameWon)
            return;
        ResourceManager.Instance?.PayOnClosing(window);       // the reward of every fifth wave depends on the wave
        ClearLevel();
    }

    private void PassResult(LevelResult result)
    {
        var results = new LevelResults(_levelNumber, result);
        _sceneLoader.AddBindingsToNextScene(() => results);
    }
}
