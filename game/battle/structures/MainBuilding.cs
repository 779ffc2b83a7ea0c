using Engine.Input;
using Orvane.Duskmere;
using Orvane.Duskmere.Storages;

/// <summary>The command centre. Enemies march on it; when it falls, the battle is lost. In the town it is what the player upgrades.</summary>
public sealed partial class MainBuilding : Structure, IPointerDown, IClickableSlot
{
    private const float DefeatDelay = 1.5f, ShakeLength = 0.7f, ShakeStrength = 0.5f, DemolishEffectScale = 20;

    /// <summary>The models of building and gun are placed below it.</summary>
    public required SceneObject gfx { get; init; }

    public required Template demolishParticle { get; init; }
    public required Template wreckedVersion { get; init; }
    public required AudioEvent baseDestroyed { get; init; }

    /// <summary>For levels below 10, below 15, and above.</summary>
    public Particles[] baseLevelUpParticles { get; init; } = [];

    /// <summary>For the town to play when a gun is bought; likewise when one is improved, and when one is chosen.</summary>
    public Particles? GunParticlesPurchase { get; init; }

    public Particles? GunParticlesUpgrade { get; init; }
    public Particles? GunParticlesEquip { get; init; }

    /// <summary>How it comes down from the sky. None: it stands from the beginning.</summary>
    public AnimationClip? landAnimation { get; init; }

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

    /// <summary>When the player selects it, the badge on it goes.</summary>
    public event Action? Hide;

    public static MainBuilding? Instance { get; private set; }

    public MainGun? mainGun { get; private set; }

    public bool IsClickable { get; set; } = true;

    bool IClickableSlot.IsEnabled
    {
        get => IsClickable;
        set => IsClickable = value;
    }

    /// <summary>In a battle nobody listens. There the press goes on to the gun: enemies who bite the walls stand before them.</summary>
    bool IPointerHandler.IsEnabled => IsEnabled && Clicked is not null;

    private static IObservableProperty<bool> BaseLanded => SingletonAdapter.Instance.Storage.PlayerCache.TutorialCache.BeginGameTutorial.BaseLanded;

    public void OnPointerDown(PointerEvent pointer)
    {
        if (IsClickable)
            Clicked?.Invoke(this);
    }

    public void Select() => Game.Current.Log.Guard(Path, () => Hide?.Invoke());

    /// <summary>The gun moves over to the new model.</summary>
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
        if (EventManager.Instance is { } hub)
        {
            Game.Current.Log.Guard(Path, hub.LevelEnded);
            Game.Current.Tweens.Call(hub, DefeatDelay, hub.Defeated);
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

    /// <summary>Only the very first battle begins with the landing. Until the door is open, the gun is silent.</summary>
    private IEnumerator<Wait> Land()
    {
        bool isFirstTime = !BaseLanded.Value;
        this.InvokeNextFrame(static () => BaseLanded.Value = true);        // even if the battle is left before it is over
        if (!isFirstTime || landAnimation is null || Object.GetInChildren<Animator>() is not { } ani || Object.GetInChildren<MainBuildingDoor>() is not { } door)
            yield break;

        mainGun?.disabled = true;
        ani.SetTrigger("spawn_animate");
        yield return Wait.Seconds(landAnimation.Length);
        door.Open();
        yield return Wait.Until(door.isDoorOpen);
        mainGun?.disabled = false;
    }
}
