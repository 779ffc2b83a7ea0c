/// <summary>Mana, energy and rewards of a battle, and the progress of its wave.</summary>
public sealed partial class ResourceManager : GameSceneManager
{
    public required EndGamePanel endPanel { get; init; }
    public required SceneObject resourcePanel { get; init; }
    public SceneObject? skillsPanel { get; init; }

    /// <summary>Parent of the health bars of units and structures.</summary>
    public SceneObject? HealthBars { get; init; }

    private readonly List<UnitStats> _bosses = [];
    private Settings _settings = null!;
    private SignalBus _signalBus = null!;
    private float _goldReward;
    private int _crystalReward;
    private int _groupsLeft = 1;
    private float _groupDelay = 2;
    private bool _isDecided;
    private bool _isOver;

    static ResourceManager() => Statics.ResetWith(() => Instance = null);

    public static ResourceManager? Instance { get; private set; }

    public Stat Mana { get; } = new();
    public Stat Energy { get; } = new();

    /// <summary>Multiplies the gold for each kill at the time of the kill.</summary>
    public ExtraValuesCollection GoldRewardScaler { get; } = new();

    public float MaxWaveProgress { get; private set; }
    public float WaveProgress { get; private set; }

    /// <summary>Sum of the max health of all bosses so far, including dead ones.</summary>
    public float TotalBossesHp { get; private set; }

    public float TotalCurrentHP { get; private set; }
    public int BossesCount => _bosses.Count;
    public float MaxMana => Mana.TotalMaxValue;
    public int FinalGoldReward => (int)Math.Round((double)_goldReward);

    [Inject]
    private void Construct(Settings settings, SignalBus signalBus) => (_settings, _signalBus) = (settings, signalBus);

    public bool HaveEnoughMana(float amount, bool percent) => Mana.HaveEnoughValue(amount, percent);

    public bool UseMana(float amount, bool percent) => Mana.UseValue(amount, percent);

    public void AddGoldReward(int gold) => _goldReward += GoldRewardScaler.Multiplier * gold;

    public void AddCrystalReward(int crystals) => _crystalReward += crystals;

    public void SetWaveDuration(int groups)
    {
        _groupsLeft = groups;
        MaxWaveProgress = WaveProgress = _groupDelay * groups;
    }

    public void SetCustomDelay(float delay) => _groupDelay = delay;

    /// <summary>Lowers the wave's progress by one group. Stops at 0, because bosses and repeated waves send additional groups.</summary>
    public void GroupSpawned()
    {
        _groupsLeft = Math.Max(0, _groupsLeft - 1);
        Game.Current.Tweens.Start(this, _groupDelay, value => WaveProgress = value, WaveProgress, _groupDelay * _groupsLeft).Eased(Ease.Linear);
    }

    public void AddBoss(UnitStats stats)
    {
        _bosses.Add(stats);
        TotalBossesHp += stats.P_MaxHealth;
        TotalCurrentHP += stats.P_CurrentHealth;
    }

    public void RemoveBoss(UnitStats stats) => _bosses.Remove(stats);

    public void HideUI()
    {
        resourcePanel.SetActive(false);
        skillsPanel?.SetActive(false);
        HealthBars?.SetActive(false);
        TroopsSlotsUI.Instance?.Object.SetActive(false);
    }

    public void VictoryReward() => End(won: true);

    public void DefeatReward() => End(won: false);

    protected override void InitManager()
    {
        Instance = this;
        UntilRemoved(() => Instance = null);
        ProgressManager progress = ProgressManager.Instance;
        Mana.RawMaxValue.Value = ProgressManager.MainBuilding.MaxMana(progress.GetMainBuildingLevel());
        Mana.MaxValueScaler["BoosterManager.Instance.GetManaBoost"] = (BoosterManager.Instance!.GetManaBoost() / 100) + 1;
        int centre = progress.GetBuildingLevel((int)Constants.Buildings.CovertOperationsCenter);
        Mana.RegeneratePerSecond.Value = centre > 0 ? ProgressManager.Coc!.ManaRegen(centre) : 0;
        Mana.Initialize(_settings.manaCosts);

        ShopBarracks barracks = ProgressManager.Buildings.OfType<ShopBarracks>().First();
        IReadOnlyDictionary<string, ComputedItemUpgradeValue> energy = barracks.ComputeUpgrades(progress.GetBuildingLevel(barracks.Id));
        Energy.RawMaxValue.Value = energy[ShopBarracks.UpgradeNames.BaseMaxEnergy].UpgradeValue.Value;
        Energy.RegeneratePerSecond.Value = energy[ShopBarracks.UpgradeNames.RegenerateEnergyPerSec].UpgradeValue.Value;
        Energy.Initialize(_settings.energyCost);
        Energy.Value.Value = Energy.TotalMaxValue * energy[ShopBarracks.UpgradeNames.InitialEnergyLevel].UpgradeValue.Value / 100;

        _groupDelay = AssetManager.Instance.GetWaveData().delayBetweenGroups;
        MaxWaveProgress = WaveProgress = 1;
    }

    protected override void OnShown()
    {
        EventManager.OnVictory += VictoryReward;
        EventManager.OnDefeat += DefeatReward;
        EventManager.OnGameEnded += Decide;
        Game.Current.Window.Ending += PayOnClosing;
        UntilHidden(() =>
        {
            Game.Current.Window.Ending -= PayOnClosing;
            EventManager.OnGameEnded -= Decide;
            EventManager.OnVictory -= VictoryReward;
            EventManager.OnDefeat -= DefeatReward;
        });
    }

    protected override void OnRemoved()
    {
        base.OnRemoved();
        _signalBus.Fire(new Signal_ExitFromEndGamePanel());
    }

    protected override void OnUpdate()
    {
        if (TotalBossesHp <= 0)
            return;
        TotalCurrentHP = 0;
        foreach (UnitStats boss in _bosses)
            TotalCurrentHP += boss.P_CurrentHealth;
    }

    private void Decide() => _isDecided = true;

    /// <summary>Pays the reward if the game closes after the battle is decided but before the end panel is shown.</summary>
    public void PayOnClosing(GameWindow window)
    {
        if (_isDecided)
            End(EnemySpawner.Instance is { gameWon: true });
    }

    /// <summary>Shows the end panel. Only the first call has an effect.</summary>
    private void End(bool won)
    {
        if (_isOver)
            return;
        _isOver = true;
        HideUI();
        endPanel.Object.SetActive(true);
        endPanel.Init(ProgressManager.Instance.GetCurrentWave(), won, FinalGoldReward, _crystalReward);
        PauseStack.Scaler.Clear();
    }
}
