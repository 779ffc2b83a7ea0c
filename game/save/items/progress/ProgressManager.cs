/// <summary>Central access to the player's progress. This part contains money and waves.</summary>
public sealed partial class ProgressManager : Manager
{
    private CurrenciesContainer _wallet = null!;
    private Inventory _inventory = null!;
    private GameProgress _gameProgress = null!;
    private PlayerCache _playerCache = null!;

    static ProgressManager() => Statics.ResetWith(() => (Instance, CoinsCountChanged, CrystalsCountChanged) = (null!, null, null));

    /// <summary>Raised when the amount of gold has changed. An exception in a handler reaches the caller that changed it.</summary>
    public static event Action? CoinsCountChanged;

    public static event Action? CrystalsCountChanged;

    /// <summary>Instance of the game. Null until the managers are initialised.</summary>
    public static ProgressManager Instance { get; private set; } = null!;

    public StorageContainer StorageContainer { get; private set; } = null!;

    public PrefabsProvider PrefabsProvider { get; private set; } = null!;

    /// <summary>Tutorials of the game. Null in games without any. Not used by this class.</summary>
    public TutorialCollection? TutorialCollection { get; private set; }

    /// <summary>Provider of the last started battle.</summary>
    public ILevelDataProvider? LevelDataProvider { get; set; }

    /// <summary>Replaces the current wave while it is above 0. Not saved.</summary>
    public int debugWave { get; private set; }

    /// <summary>Wave of the running scripted battle, which does not depend on the progress. 0: none.</summary>
    public int ScriptedWave { get; set; }

    public int CurrentWave => ScriptedWave > 0 ? ScriptedWave : debugWave > 0 ? debugWave : GetCurrentWave();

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

    /// <summary>Returns the wave of the zone for which the player fights. Without a zone, the wave that the player has reached.</summary>
    public int GetCurrentWave() => LevelDataProvider is { IsValid: true, LevelData.ConquerZoneData: { } zone }
        ? zone.RequiredWave
        : Math.Max(_gameProgress.CurrentWave.Value, 1);

    public int GetCurrentDebugWave() => debugWave;

    public void SetDebugWave(int id) => debugWave = id;

    public void SetCurrentWave(int id) => _gameProgress.CurrentWave.Value = Math.Max(id, 0);

    /// <summary>Unlocks the next wave, if the completed one is the current wave of the player.</summary>
    public void LevelCleared(int id)
    {
        if (id == Math.Max(_gameProgress.CurrentWave.Value, 1))
            _gameProgress.CurrentWave.Value = id + 1;
    }

    /// <summary>Makes all daily rewards available again.</summary>
    public void ResetDailyReward()
    {
        _playerCache.DailyRewardsCache.ClaimedToday.Value = false;
        _playerCache.DailyRewardsCache.ClaimedTomorrow.Value = false;
        _playerCache.SupplyCache.CurrentSupply.Value = 0;
    }

    public int GetWeaponLevel(int id) => _inventory.Weapons[id].Level.Value;

    public int GetMainBuildingLevel() => _inventory.MainBase.Level.Value;
}
