/// <summary>The bars of a battle: health, mana, energy, and on top the enemy base, the bosses or the wave.</summary>
/// <remarks>The loading screen stays until they show real values.</remarks>
public sealed class ResourcesAndProgressUI : Component
{
    public required ProgressSlider HpSlider { get; init; }
    public required ProgressSlider ManaSlider { get; init; }
    public required ProgressSlider EnergySlider { get; init; }
    public required ProgressSlider WaveSlider { get; init; }
    public required ProgressSlider BossSlider { get; init; }
    public required ProgressSlider BaseSlider { get; init; }

    private readonly TaskCompletionSource _ready = new();
    private Inventory _inventory = null!;
    private ILoadingScreen _loadingScreen = null!;
    private MapZoneData.Types? _zoneType;

    [Inject]
    private void Construct(Inventory inventory, ILoadingScreen loadingScreen, LevelData? levelData) =>
        (_inventory, _loadingScreen, _zoneType) = (inventory, loadingScreen, levelData?.ConquerZoneData?.Type);

    protected override void OnFirstFrame()
    {
        IObservableProperty<bool> hasBarracks = _inventory.Buildings[ProgressManager.Buildings.OfType<ShopBarracks>().First().Id].IsBought;
        hasBarracks.ValueChanged += UpdateEnergyUI;
        UntilRemoved(() => hasBarracks.ValueChanged -= UpdateEnergyUI);
        EnergySlider.Object.SetActive(hasBarracks.Value);

        _loadingScreen.Observ(_ready.Task);
        StartRoutine(Connect());
    }

    protected override void OnLateUpdate()
    {
        if (ResourceManager.Instance is not { } resources)
            return;
        bool hasBase = _zoneType == MapZoneData.Types.Base, hasBoss = !hasBase && resources.BossesCount > 0;
        BaseSlider.Object.SetActive(hasBase);
        BossSlider.Object.SetActive(hasBoss);
        WaveSlider.Object.SetActive(!hasBase && !hasBoss);
        if (hasBase)
            ShowBases();
        else if (hasBoss)
            BossSlider.SetValues(resources.TotalCurrentHP, resources.TotalBossesHp);
        WaveSlider.SetValues(resources.WaveProgress, resources.MaxWaveProgress);
    }

    private static void SubscribeOnStat(ResourceManager.Stat stat, ProgressSlider slider)
    {
        slider.LabelFloorToInt = true;
        stat.Value.ValueChanged += _ => Show();
        Show();

        void Show() => slider.SetValues(stat.CurrentValue, stat.TotalMaxValue);
    }

    private IEnumerator<Wait> Connect()
    {
        try
        {
            yield return Wait.Until(() => ResourceManager.Instance.Exists() && MainBuilding.Instance.Exists());
            SubscribeOnStat(ResourceManager.Instance!.Mana, ManaSlider);
            SubscribeOnStat(ResourceManager.Instance.Energy, EnergySlider);
            BossSlider.Title = "Boss";
            WaveSlider.Title = _zoneType == MapZoneData.Types.Boss ? "Wave" : $"Wave {ProgressManager.Instance.CurrentWave}";

            MainBuilding building = MainBuilding.Instance!;
            building.HealthChanged += _ => ShowHealth(building);
            ShowHealth(building);
        }
        finally
        {
            _ready.SetResult();         // also when the scene goes first: the loading screen outlives it
        }
    }

    private void UpdateEnergyUI(ObservablePropertyChangedEventArgs<bool> change) => EnergySlider.Object.SetActive(change.NewValue);

    private void ShowHealth(MainBuilding building) => HpSlider.SetValues(building.CurrentHealth, building.MaxHealth);

    private void ShowBases()
    {
        float health = 0, maximum = 0;
        for (int i = 0; i < EnemyBase.Instances.Count; i++)
        {
            health += EnemyBase.Instances[i].Damageable.CurrentHealth;
            maximum += EnemyBase.Instances[i].Damageable.MaxHealth;
        }
        BaseSlider.SetValues(health, maximum);
        BaseSlider.Title = health > 0 ? "Enemy Base" : "Kill the remaining enemies";
        BaseSlider.LabelVisibility = health > 0;
    }
}
