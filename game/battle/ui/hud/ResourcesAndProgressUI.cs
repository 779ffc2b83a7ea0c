/// <summary>Bars for health, mana, energy, and the progress of the wave, the bosses or the enemy base.</summary>
/// <remarks>The loading screen stays until the bars show real values.</remarks>
public sealed class ResourcesAndProgressUI : Component
{
    private const float HalfHealth = 0.5f, LowHealth = 0.25f, AlarmTime = 0.7f;

    private const string AllSpawned = "Kill the remaining enemies";

    private static readonly Color s_warning = Color.Rgb(0xFFB02E);

    public required ProgressSlider HpSlider { get; init; }

    /// <summary>Lights up each time the base loses health.</summary>
    public required Graphic HealthAlarm { get; init; }

    /// <summary>Plays when the health of the base falls below a quarter.</summary>
    public AudioEvent? LowHealthSfx { get; init; }

    public required ProgressSlider ManaSlider { get; init; }
    public required ProgressSlider EnergySlider { get; init; }
    public required ProgressSlider WaveSlider { get; init; }
    public required ProgressSlider BossSlider { get; init; }
    public required ProgressSlider BaseSlider { get; init; }

    private readonly TaskCompletionSource _ready = new();
    private Inventory _inventory = null!;
    private ILoadingScreen _loadingScreen = null!;
    private MapZoneData.Types? _zoneType;
    private string _waveTitle = "";
    private Building _barracks = null!;
    private MainBuilding? _building;
    private float _alarm;
    private bool _isLow;

    [Inject]
    private void Construct(Inventory inventory, ILoadingScreen loadingScreen, LevelData? levelData) =>
        (_inventory, _loadingScreen, _zoneType) = (inventory, loadingScreen, levelData?.ConquerZoneData?.Type);

    protected override void OnFirstFrame()
    {
        _barracks = _inventory.Buildings[ProgressManager.Buildings.OfType<ShopBarracks>().First().Id];
        ManaSlider.LabelFloorToInt = EnergySlider.LabelFloorToInt = true;
        BossSlider.Title = "Boss";
        _waveTitle = _zoneType == MapZoneData.Types.Boss ? "Wave" : $"Wave {ProgressManager.Instance.CurrentWave}";
        _loadingScreen.Observ(_ready.Task);
    }

    protected override void OnLateUpdate()
    {
        _building ??= MainBuilding.Instance;
        if (_building is null || ResourceManager.Instance is not { } resources)
            return;
        float health = _building.Exists() ? _building.CurrentHealth : 0;
        _alarm = health < HpSlider.Value ? 1 : MathF.Max(0, _alarm - (Clock.Delta / AlarmTime));
        HealthAlarm.Color = Color.White.Fade(_alarm);
        HpSlider.SetValues(health, _building.MaxHealth);
        bool wasLow = _isLow;
        _isLow = health < _building.MaxHealth * LowHealth;
        if (_isLow && !wasLow && health > 0)
            LowHealthSfx?.Play();
        HpSlider.Bar.Bar = (health / _building.MaxHealth) switch { < LowHealth => Theme.Danger, < HalfHealth => s_warning, _ => Theme.Growth };
        ManaSlider.SetValues(resources.Mana.CurrentValue, resources.Mana.TotalMaxValue);
        EnergySlider.SetValues(resources.Energy.CurrentValue, resources.Energy.TotalMaxValue);
        EnergySlider.Object.SetActive(_barracks.IsBought.Value);
        ShowEnemyBar(resources);
        _ready.TrySetResult();
    }

    /// <summary>Releases the loading screen even if the battle ends before the bars are ready.</summary>
    protected override void OnHidden() => _ready.TrySetResult();

    private void ShowEnemyBar(ResourceManager resources)
    {
        bool hasBase = _zoneType == MapZoneData.Types.Base, hasBoss = !hasBase && resources.BossesCount > 0;
        bool isWon = EnemySpawner.Instance is { gameWon: true };
        BaseSlider.Object.SetActive(hasBase && !isWon);
        BossSlider.Object.SetActive(hasBoss && !isWon);
        WaveSlider.Object.SetActive(!hasBase && !hasBoss && !isWon);
        if (hasBase)
            ShowBases();
        else if (hasBoss)
            BossSlider.SetValues(resources.TotalCurrentHP, resources.TotalBossesHp);
        WaveSlider.SetValues(resources.WaveProgress, resources.MaxWaveProgress);
        bool areAllSpawned = resources is { WaveProgress: <= 0, MaxWaveProgress: > 0 };
        WaveSlider.Title = areAllSpawned ? AllSpawned : _waveTitle;
        WaveSlider.Bar.Object.SetActive(!areAllSpawned);
    }

    private void ShowBases()
    {
        float health = 0, maximum = 0;
        for (int i = 0; i < EnemyBase.Instances.Count; i++)
        {
            health += EnemyBase.Instances[i].Damageable.CurrentHealth;
            maximum += EnemyBase.Instances[i].Damageable.MaxHealth;
        }
        BaseSlider.SetValues(health, maximum);
        BaseSlider.Title = health > 0 ? "Enemy Base" : AllSpawned;
        BaseSlider.LabelVisibility = health > 0;
        BaseSlider.Bar.Object.SetActive(health > 0);
    }
}
