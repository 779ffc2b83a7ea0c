using Engine.Input;

/// <summary>A fixed place around the base where one turret stands. A press on it aims or triggers the turret's skill.</summary>
public class TurretSlot : Component, IPointerDown, IClickableSlot, ISlot
{
    private const float TurretYaw = -130;

    private static readonly List<TurretSlot> s_instances = [];

    /// <summary>Switched on while the skill is aimed or runs.</summary>
    public required Visual selectedParticle { get; init; }

    public required Particles repairParticle { get; init; }
    public required Particles rampageParticle { get; init; }
    public required Particles damageIncreaseParticle { get; init; }
    public required CooldownEffect cdEffect { get; init; }
    public required AudioEvent turretDestroyed { get; init; }

    /// <summary>Where the turret stands, seen from the slot.</summary>
    public Vector3 offset { get; init; } = new(0, 0.2f, 0);

    private SceneObject? _inSlot;
    private int _gunID = -1;
    private int _slotID = -1;

    static TurretSlot() => Statics.ResetWith(() =>
    {
        s_instances.Clear();
        InstancesListChanged = null;
    });

    public static event Action? InstancesListChanged;

    public event Action<TurretSlot>? Pressed;
    public event Action<bool>? EmptyChanged;

    /// <summary>All that are enabled, in the order in which they were.</summary>
    public static IReadOnlyList<TurretSlot> Instances => s_instances;

    public bool IsClickable { get; set; } = true;

    bool IClickableSlot.IsEnabled
    {
        get => IsClickable;
        set => IsClickable = value;
    }

    /// <summary>None when it is empty, or holds something else.</summary>
    public Gun? gunInSlot { get; private set; }

    public bool IsEmpty => !Occupied();

    public bool Occupied() => gunInSlot.Exists() || _inSlot.Exists();

    public Gun? GunInSlot() => gunInSlot;

    public int GunID() => _gunID;

    public void SetGunID(int id) => _gunID = id;

    public int SlotID() => _slotID;

    public void SetSlotID(int id) => _slotID = id;

    public void OnPointerDown(PointerEvent pointer) => Press();

    /// <summary>By the pointer, or by its key.</summary>
    public void Press()
    {
        if (IsClickable)
            Pressed?.Invoke(this);
    }

    /// <summary>Takes the place of whatever stood here.</summary>
    public virtual void SetTurret(Template template, bool withoutParticle = false)
    {
        if (_inSlot.Exists())
            _inSlot.Destroy();
        _inSlot = template.Instantiate(Transform.Position + offset, Rotations.FromAngles(0, TurretYaw, 0));
        gunInSlot = _inSlot.Get<Gun>();
        gunInSlot?.SetTurretSlot(this);
        gunInSlot?.AutoFire(true);
        EmptyChanged?.Invoke(IsEmpty);
    }

    public void RemoveTurret()
    {
        if (_inSlot.Exists())
            _inSlot.Destroy();
        Forget();
        EmptyChanged?.Invoke(IsEmpty);
    }

    /// <summary>Told by the turret, which removes itself.</summary>
    public void TurretDestroyed()
    {
        _gunID = -1;
        Forget();
        Deselected();
        rampageParticle.Stop();
        damageIncreaseParticle.Stop();
        cdEffect.Stop();
        turretDestroyed.Play();
    }

    public virtual void Selected(bool playSound) => selectedParticle.IsEnabled = true;

    public void Deselected() => selectedParticle.IsEnabled = false;

    /// <summary>Real seconds, whatever the game's speed.</summary>
    public void Rampage(float duration) => PlayFor(rampageParticle, duration);

    public void DamageIncrease(float duration) => PlayFor(damageIncreaseParticle, duration);

    public void Repair() => repairParticle.Play();

    public void SkillCooldown(float duration) => cdEffect.Init(duration);

    /// <summary>Nobody can press it or hit it.</summary>
    public void SetEmpty()
    {
        foreach (Collider collider in Object.AllInChildren<Collider>(withInactive: true))
            collider.IsEnabled = false;
    }

    protected override void OnShown()
    {
        s_instances.Add(this);
        InstancesListChanged?.Invoke();
    }

    /// <summary>F1 is the key of the first slot, and so on.</summary>
    protected override void OnUpdate()
    {
        if (_slotID >= 0 && Game.Current.Keyboard.IsPressed(Key.F1 + _slotID))
            Press();
    }

    protected override void OnHidden()
    {
        s_instances.Remove(this);
        InstancesListChanged?.Invoke();
    }

    private void Forget()
    {
        _inSlot = null;
        gunInSlot = null;
    }

    private void PlayFor(Particles effect, float realSeconds)
    {
        effect.Play();
        Game.Current.Tweens.Call(this, realSeconds, effect.Stop).OnRealTime();
    }
}
