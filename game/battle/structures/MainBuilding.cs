using Orvane.Duskmere;

/// <summary>The command centre. The battle is lost when it is destroyed. The player upgrades it in the town.</summary>
public sealed partial class MainBuilding : Structure, IPointerDown, IClickableSlot, IShopIndicatorHideButton
{
    private const float DefeatDelay = 1.5f, ShakeLength = 0.7f, ShakeStrength = 0.5f, DemolishEffectScale = 20;

    /// <summary>Parent of the building's and the gun's model.</summary>
    public required SceneObject gfx { get; init; }

    public required Template demolishParticle { get; init; }
    public required Template wreckedVersion { get; init; }
    public required AudioEvent baseDestroyed { get; init; }

    /// <summary>Level-up effects for levels below 10, below 15, and from 15.</summary>
    public Particles[] baseLevelUpParticles { get; init; } = [];

    /// <summary>Played by the town when a gun is bought.</summary>
    public Particles? GunParticlesPurchase { get; init; }

    /// <summary>Played by the town when a gun is upgraded.</summary>
    public Particles? GunParticlesUpgrade { get; init; }

    /// <summary>Played by the town when a gun is equipped.</summary>
    public Particles? GunParticlesEquip { get; init; }

    /// <summary>Landing animation. Null: the building does not land.</summary>
    public AnimationClip? landAnimation { get; init; }

    private ILoadingScreen _loadingScreen = null!;
    private StructureDamage? _damage;
    private SceneObject? _currentBuilding;
    private SceneObject? _currentGun;

    static MainBuilding() => Statics.ResetWith(() =>
    {
        Instance = null;
        InstanceChanged = null;
    });

    public static event Action? InstanceChanged;

    public event Action<MainBuilding>? Clicked;

    /// <summary>Raised when the building is selected, to hide its badge.</summary>
    public event Action? Hide;

    public static MainBuilding? Instance { get; private set; }

    public MainGun? mainGun { get; private set; }

    public bool IsClickable { get; set; } = true;

    bool IClickableSlot.IsEnabled
    {
        get => IsClickable;
        set => IsClickable = value;
    }

    /// <summary>False without subscribers, as in a battle: a click then aims the gun, also at enemies in front of the walls.</summary>
    bool IPointerHandler.IsEnabled => IsEnabled && Clicked is not null;

    private static IObservableProperty<bool> BaseLanded => SingletonAdapter.Instance.Storage.PlayerCache.TutorialCache.BeginGameTutorial.BaseLanded;

    [Inject] private void Construct(ILoadingScreen loadingScreen) => _loadingScreen = loadingScreen;

    public void OnPointerDown(PointerEvent pointer)
    {
        if (IsClickable)
            Clicked?.Invoke(this);
    }

    public void Select() => Game.Current.Log.Guard(Path, () => Hide?.Invoke());

    /// <summary>Replaces the building's model, and moves the gun to its place on the new one.</summary>
    public void SetBuilding(Template template)
    {
        if (_currentBuilding.Exists())
            _currentBuilding.Destroy();
        _currentBuilding = template.Instantiate(gfx);
        if (_currentGun.Exists())
            _currentGun.Transform.Position = GunPosition;
    }

    public void SetGun(Template template)
    {
        if (_currentGun.Exists())
            _currentGun.Destroy();
        _currentGun = template.Instantiate(GunPosition, gfx.Transform.Rotation, gfx);
        mainGun = _currentGun.Get<MainGun>();
    }

    public void BuildingLeveled(int level) => baseLevelUpParticles[level < 10 ? 0 : level < 15 ? 1 : 2].Play();

    /// <summary>Does nothing: the town replaces the gun and plays its effects.</summary>
    public void GunLeveled(int level) { }

    /// <summary>Does nothing: upgrades are read from the save when the building is created.</summary>
    public void SetUpgrades() { }

    public override void TakeDamage(DamageArgs args)
    {
        if (IsInGodMode || !IsAlive)
            return;
        base.TakeDamage(args);
        _damage?.UpdateDamage(CurrentHealth / MaxHealth * 100);
    }

    public override void Demolish()
    {
        if (IsDemolished)
            return;
        if (EventManager.Instance is { } events)
        {
            Game.Current.Log.Guard(Path, events.LevelEnded);
            Game.Current.Tweens.Call(events, DefeatDelay, events.Defeated);
        }
        foreach (Worker worker in _workers)
            worker.Defeat();
        StructureManager.Instance!.RemoveStructure(this);
        demolishParticle.Instantiate(Transform.Position, Quaternion.Identity).Transform.LocalScale *= DemolishEffectScale;
        baseDestroyed.Play();
        wreckedVersion.Instantiate(Transform.Position, gfx.Transform.Rotation);
        Camera.Main?.Object.Get<CameraShake>()?.Shake(ShakeLength, ShakeStrength);
        base.Demolish();
    }

    protected override void OnCreated()
    {
        if (Instance.Exists())
        {
            Object.Destroy();
            return;
        }
        Instance = this;
        UntilRemoved(() => Instance = null);
        InstanceChanged?.Invoke();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        _damage = Object.GetInChildren<StructureDamage>(withInactive: true);
        mainGun ??= Object.GetInChildren<MainGun>();
        GodMode(SettingsManager.Instance.GodmodeState());
        StartRoutine(Land());
        SetMaxHealth(ProgressManager.MainBuilding.MaxHealth(ProgressManager.Instance.GetMainBuildingLevel()));
    }

    private Vector3 GunPosition => _currentBuilding?.GetInChildren<Marker>()?.Transform.Position ?? gfx.Transform.Position;

    /// <summary>Plays the landing in the player's first battle, from the moment when it can be seen. The gun is disabled until the door is open.</summary>
    private IEnumerator<Wait> Land()
    {
        bool isFirstTime = !BaseLanded.Value;
        this.InvokeNextFrame(static () => BaseLanded.Value = true);        // saved now, in case the player leaves during the landing
        if (!isFirstTime || landAnimation is null || Object.GetInChildren<Animator>() is not { } ani || Object.GetInChildren<MainBuildingDoor>() is not { } door)
            yield break;

        mainGun?.disabled = true;
        yield return Wait.Until(() => !_loadingScreen.IsInProcess);
        ani.SetTrigger("spawn_animate");
        yield return Wait.Seconds(landAnimation.Length);
        door.Open();
        yield return Wait.Until(door.isDoorOpen);
        mainGun?.disabled = false;
    }
}
