/// <summary>Where the rest of the game reads and changes the player's progress: here money and waves.</summary>
public sealed partial class ProgressManager : Manager
{
    private CurrenciesContainer _wallet = null!;
    private Inventory _inventory = null!;
    private GameProgress _gameProgress = null!;
    private PlayerCache _playerCache = null!;

    static ProgressManager() => Statics.ResetWith(() => (Instance, CoinsCountChanged, CrystalsCountChanged) = (null!, null, null));

    /// <summary>Raised when there is more or less gold, whoever has changed it. A handler's exception reaches whoever did.</summary>
    public static event Action? CoinsCountChanged;

    public static event Action? CrystalsCountChanged;

    /// <summary>Absent until the managers have started.</summary>
    public static ProgressManager Instance { get; private set; } = null!;

    public StorageContainer StorageContainer { get; private set; } = null!;

    public PrefabsProvider PrefabsProvider { get; private set; } = null!;

    /// <summary>Only handed out. None in a game without tutorials.</summary>
    public TutorialCollection? TutorialCollection { get; private set; }

    /// <summary>The battle that was begun last.</summary>
    public ILevelDataProvider? LevelDataProvider { get; set; }

    /// <summary>Takes the place of the current wave while it is above 0. It is not saved.</summary>
    public int debugWave { get; private set; }

    public int CurrentWave => debugWave > 0 ? debugWave : GetCurrentWave();

    [Inject]
    private void Construct(StorageContainer storageContainer, PrefabsProvider prefabsProvider, TutorialCollection? tutorialCollection)
    {
        (StorageContainer, PrefabsProvider, TutorialCollection) = (storageContainer, prefabsProvider, tutorialCollection);
        _wallet = storageContainer.Wallet;
        _inventory = storageContainer.Inventory;
        _gameProgress = storageContainer.GameProgress;
        _playerCache = storageContainer.PlayerCache;
    }

    protected override void InitManager()
    {
        Instance = this;
        Object.SurvivesSceneChanges = true;
        _wallet[CurrencyType.Gold].Amount.ValueChanged += _ => CoinsCountChanged?.Invoke();
        _wallet[CurrencyType.Crystal].Amount.ValueChanged += _ => CrystalsCountChanged?.Invoke();
        DeviceTimeManager.Instance.IsDailyRewardReset();
    }

    public decimal GetPlayerCoins() => _wallet[CurrencyType.Gold].Amount.Value;

    public decimal GetPlayerCrystals() => _wallet[CurrencyType.Crystal].Amount.Value;

    public void SetPlayerCoins(decimal value) => _wallet[CurrencyType.Gold].Amount.Value = value;

    public void SetPlayerCrystals(decimal value) => _wallet[CurrencyType.Crystal].Amount.Value = value;

    public void SaveResources(decimal coins, decimal crystals)
    {
        SetPlayerCoins(coins);
        SetPlayerCrystals(crystals);
    }

    /// <summary>The wave to be played: that of the zone which is fought for, or the one that the player has reached.</summary>
    public int GetCurrentWave() => LevelDataProvider is { IsValid: true, LevelData.ConquerZoneData: { } zone }
        ? zone.RequiredWave
        : Math.Max(_gameProgress.CurrentWave.Value, 1);

    public int GetCurrentDebugWave() => debugWave;

    public void SetDebugWave(int id) => debugWave = id;

    public void SetCurrentWave(int id) => _gameProgress.CurrentWave.Value = Math.Max(id, 0);

    /// <summary>Only the wave that the player has reached brings the next one.</summary>
    public void LevelCleared(int id)
    {
        if (id == Math.Max(_gameProgress.CurrentWave.Value, 1))
            _gameProgress.CurrentWave.Value = id + 1;
    }

    /// <summary>A new day: everything can be claimed again.</summary>
    public void ResetDailyReward()
    {
        _playerCache.DailyRewardsCache.ClaimedToday.Value = false;
        _playerCache.DailyRewardsCache.ClaimedTomorrow.Value = false;
        _playerCache.SupplyCache.CurrentSupply.Value = 0;
    }

    public int GetWeaponLevel(int id) => _inventory.Weapons[id].Level.Value;

    public int GetMainBuildingLevel() => _inventory.MainBase.Level.Value;
}
