/// <summary>Slot near the base that holds one turret. A click starts the turret's skill.</summary>
public class TurretSlot : Component, IPointerDown, IPointerUp, IClickableSlot, ISlot
{
    private const float TurretYaw = -130;

    private static readonly List<TurretSlot> s_instances = [];

    /// <summary>Shown while the skill is aimed or running.</summary>
    public required Visual selectedParticle { get; init; }

    public required Particles repairParticle { get; init; }
    public required Particles rampageParticle { get; init; }
    public required Particles damageIncreaseParticle { get; init; }
    public required CooldownEffect cdEffect { get; init; }
    public required AudioEvent turretDestroyed { get; init; }

    /// <summary>Position of the turret relative to the slot.</summary>
    public Vector3 offset { get; init; } = new(0, 0.2f, 0);

    private SceneObject? _turretObject;
    private int _gunID = -1;
    private int _slotID = -1;
    private bool _isPressed;            // by the pointer

    static TurretSlot() => Statics.ResetWith(() =>
    {
        s_instances.Clear();
        InstancesListChanged = null;
    });

    public static event Action? InstancesListChanged;

    public event Action<TurretSlot>? Pressed;
    public event Action<bool>? EmptyChanged;

    /// <summary>Enabled slots, in the order in which they were enabled.</summary>
    public static IReadOnlyList<TurretSlot> Instances => s_instances;

    public bool IsClickable { get; set; } = true;

    bool IClickableSlot.IsEnabled
    {
        get => IsClickable;
        set => IsClickable = value;
    }

    /// <summary>False while a click is meant for the ground or an enemy: the pointer then reaches the battlefield. A slot that has received the press also receives the release.</summary>
    bool IPointerHandler.IsEnabled => IsEnabled && (_isPressed || AbilityManager.Instance?.IgnoresSlot(this) != true);

    /// <summary>Turret in the slot. Null if the slot is empty or holds another object.</summary>
    public Gun? gunInSlot { get; private set; }

    public bool IsEmpty => !Occupied();

    public bool Occupied() => gunInSlot.Exists() || _turretObject.Exists();

    public Gun? GunInSlot() => gunInSlot;

    public int GunID() => _gunID;

    public void SetGunID(int id) => _gunID = id;

    public int SlotID() => _slotID;

    public void SetSlotID(int id) => _slotID = id;

    /// <summary>Presses the slot. Unless that starts or ends an aim, the main gun fires while the pointer is held: enemies attack the slots.</summary>
    public void OnPointerDown(PointerEvent pointer)
    {
        _isPressed = true;
        Press();
        if (AbilityManager.Instance?.CurrentHandler is AbilityManager.MainGunHandler)
            TouchHandlerRouter.Instance?.OnPointerDown(pointer);
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        _isPressed = false;
        TouchHandlerRouter.Instance?.OnPointerUp(pointer);
    }

    /// <summary>Handles a click, or a press of the slot's key.</summary>
    public void Press()
    {
        Game.Current.Log.Info("TurretSlot IPointerDownHandler");
        if (IsClickable)
            Pressed?.Invoke(this);
    }

    /// <summary>Creates a turret in the slot, replacing the current one.</summary>
    public virtual void SetTurret(Template template, bool withoutParticle = false)
    {
        if (_turretObject.Exists())
            _turretObject.Destroy();
        _turretObject = template.Instantiate(Transform.Position + offset, Rotations.FromAngles(0, TurretYaw, 0));
        gunInSlot = _turretObject.Get<Gun>();
        gunInSlot?.SetTurretSlot(this);
        gunInSlot?.AutoFire(true);
        EmptyChanged?.Invoke(IsEmpty);
    }

    public void RemoveTurret()
    {
        if (_turretObject.Exists())
            _turretObject.Destroy();
        ClearTurret();
        EmptyChanged?.Invoke(IsEmpty);
    }

    /// <summary>Called by the turret when it is destroyed.</summary>
    public void TurretDestroyed()
    {
        _gunID = -1;
        ClearTurret();
        Deselected();
        rampageParticle.Stop();
        damageIncreaseParticle.Stop();
        cdEffect.Stop();
        turretDestroyed.PlayAt(Transform.Position);
    }

    public virtual void Selected(bool playSound) => selectedParticle.IsEnabled = true;

    public void Deselected() => selectedParticle.IsEnabled = false;

    /// <summary>Plays the rampage effect.</summary>
    /// <param name="duration">Real seconds, independent of the game's speed.</param>
    public void Rampage(float duration) => PlayFor(rampageParticle, duration);

    /// <summary>Plays the damage increase effect.</summary>
    /// <inheritdoc cref="Rampage"/>
    public void DamageIncrease(float duration) => PlayFor(damageIncreaseParticle, duration);

    public void Repair() => repairParticle.Play();

    public void SkillCooldown(float duration) => cdEffect.Init(duration);

    /// <summary>Disables all colliders, so the slot can be neither clicked nor hit.</summary>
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

    /// <summary>Reads the slot's key: F1 for the first slot, F2 for the second, and so on.</summary>
    protected override void OnUpdate()
    {
        if (_slotID >= 0 && Game.Current.Keyboard.IsPressed(Key.F1 + _slotID))
            Press();
    }

    protected override void OnHidden()
    {
        _isPressed = false;
        s_instances.Remove(this);
        InstancesListChanged?.Invoke();
    }

    private void ClearTurret()
    {
        _turretObject = null;
        gunInSlot = null;
    }

    private void PlayFor(Particles effect, float realSeconds)
    {
        effect.Play();
        Game.Current.Tweens.Call(this, realSeconds, effect.Stop).OnRealTime();
    }
}
