using Orvane.Core;
using Orvane.Duskmere.Storages;

/// <summary>
/// Runs a battle: builds the player's side from the save, sends the groups of the level, and decides who has won.
/// </summary>
public sealed partial class EnemySpawner : SceneSingleton<EnemySpawner>, ILevelDataProvider
{
    private const float VictoryDelay = 2, GroupLoadingDelay = 1;

    /// <summary>A flat box of 1 × 1: its scale makes it a strip.</summary>
    public required Template spawnBoxPrefab { get; init; }

    /// <summary>Main building, turret slots and places for extensions.</summary>
    public required Template turretSlotsPrefab { get; init; }

    /// <summary>From the upper right corner of the visible ground.</summary>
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

    /// <summary>The turrets' places in the order of the save's slots.</summary>
    public IReadOnlyList<TurretSlot> turretSlots { get; private set; } = [];

    public bool gameWon { get; private set; }
    public bool gameLost { get; private set; }
    public LevelData? LevelData => _levelData;
    public bool IsValid => this.Exists() && _levelData is not null;

    private MapZoneData? Zone => _levelData?.ConquerZoneData;

    /// <summary>The fall of the main building decides, also when its last enemy dies with it.</summary>
    private bool CanBeWon => !gameWon && !gameLost && _mainBuilding is { IsDemolished: false };

    private static WaveData Data => AssetManager.Instance.GetWaveData();

    [Inject]
    private void Construct(ILoadingScreen loadingScreen, ISceneLoader sceneLoader, StorageContainer storage, LevelData? levelData)
    {
        (_loadingScreen, _sceneLoader, _storage, _levelData) = (loadingScreen, sceneLoader, storage, levelData);
        if (ProgressManager.Instance is { } progress)
            progress.LevelDataProvider = this;
    }

    /// <summary>As if the last enemy had just died.</summary>
    public void Win() => StartRoutine(Victory());

    public void Restart()
    {
        FragmentPool.Instance!.DeactivateFragments();
        _sceneLoader.LoadSceneAsync("MainScene").Forget(this);
    }

    public static void SetMap() => SettingsManager.SpawnChosenMap();

    public void Defeat()
    {
        PauseStack.Scaler.Clear();
        if (gameWon || gameLost)
            return;
        gameLost = true;
        EventManager.Instance!.DisableGunsShooting(true);           // nothing fires behind the panel
        EventManager.Instance.LevelEnded();
        ResourceManager.Instance?.HideUI();
        LevelLost?.Invoke();
        HandOver(LevelResult.Lost);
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
        if (Zone is { Planet: { } planet } zone)
        {
            Zone saved = _storage.GameProgress.Planets[planet.Guid][zone.Guid];
            saved.IsCompleted.Value = true;
            saved.LastSeen.Value = Clock.LocalDate;
        }
        EventManager.Instance!.LevelEnded();
        LevelWin?.Invoke();
        yield return Wait.Seconds(VictoryDelay);

        ResourceManager.Instance?.HideUI();
        EventManager.Instance.GameWon();
        HandOver(LevelResult.Win);
        ClearLevel();
    }

    /// <summary>Does nothing the second time.</summary>
    private void ClearLevel()
    {
        if (!_isDebugWave)
            ProgressManager.Instance.LevelCleared(_levelNumber);
    }

    /// <summary>A victory counts from its first moment, not only after <see cref="VictoryDelay"/>.</summary>
    private void ClearOnClosing(GameWindow window)
    {
        if (gameWon)
            ClearLevel();
    }

    private void HandOver(LevelResult result)
    {
        var results = new LevelResults(_levelNumber, result);
        _sceneLoader.AddBindingsToNextScene(() => results);
    }
}
