using Orvane.Core;

/// <summary>Something of the player's that stands still and can be destroyed.</summary>
public class Structure : Component, ITarget, IDamageable_Health, IHealth
{
    private const float BarFadeDelay = 0.5f;
    private static readonly Color s_barColor = new(1 / 17f, 1, 0);

    /// <summary>Enemies and blasts meet it on a circle of this radius.</summary>
    public float structureRadius { get; set; }

    /// <summary>On every hit. None: the sound of all buildings.</summary>
    public AudioEvent? buildingHitSFX { get; set; }

    public AudioEvent? demolishSfx { get; init; }
    public Vector3 HealthBarOffest { get; set; } = new(0, 12, 0);

    private readonly DamageValidationEventHandler _damageValidation = new();
    private float _health;
    private DamageArgs? _lastDamage;            // while it is dealt with
    private HealthBarBillboard? _healthBar;
    private Action<SceneObject>? _forgetBar;
    private bool _isBarRequested;

    public event Action<DamageArgs>? DamageTaken;
    public event Action<DamageableKilledEventArgs>? Killed;
    public event Action<HealthChangedEventArgs>? HealthChanged;

    public IOrderableEvent<DamageValidationEventArgs> DamageValidation => _damageValidation;
    public ExtraValuesCollection BaseMaxHealthAdder { get; } = new();
    public ExtraValuesCollection MaxHealthScaler { get; } = new();
    public ExtraValuesCollection ExtraMaxHealthAdder { get; } = new();

    public IDamageable_Health Damageable => this;
    public Vector3 Position => Transform.Position;
    public bool IsAlive => _health > 0;
    public float RawMaxHealth { get; private set; }
    public float MaxHealth => ((RawMaxHealth + BaseMaxHealthAdder.Adder) * MaxHealthScaler.Multiplier) + ExtraMaxHealthAdder.Adder;

    protected bool IsInGodMode { get; private set; }

    public bool IsDemolished { get; private set; }

    public float CurrentHealth
    {
        get => _health;
        private set
        {
            if (value == _health)
                return;
            float old = _health;
            _health = value;
            Game.Current.Log.Raise(nameof(HealthChanged), HealthChanged, new HealthChangedEventArgs(this, old, value));
            _isBarRequested = true;
        }
    }

    public virtual float StructureRadius() => structureRadius;

    public Vector3 ClosestPointTo(Vector3 position) => Position + ((position - Position).Normalized() * StructureRadius());

    /// <summary>It is full afterwards.</summary>
    public virtual void SetMaxHealth(float rawMaxHealth)
    {
        RawMaxHealth = rawMaxHealth;
        CurrentHealth = MaxHealth;
    }

    public virtual void TakeDamage(DamageArgs args)
    {
        if (!IsAlive)
            return;
        _lastDamage = args with { Damage = _damageValidation.Validate(args) };
        try
        {
            buildingHitSFX?.Play();
            if (!IsInGodMode)
                Lose(_lastDamage.Value);
        }
        finally
        {
            _lastDamage = null;
        }
    }

    /// <param name="healthPercent">Of the maximum. Less than 0 hurts.</param>
    public virtual void Repair(float healthPercent)
    {
        ChangeHealth(healthPercent / 100 * MaxHealth);
        if (_health == 0)
            Demolish();
    }

    public void Kill()
    {
        if (IsAlive)
            Demolish();
    }

    /// <summary>While on, hits are heard and cost nothing.</summary>
    public virtual void GodMode(bool state) => IsInGodMode = state;

    /// <summary>Once: what hits it afterwards in the same frame destroys nothing more.</summary>
    public virtual void Demolish()
    {
        if (IsDemolished)
            return;
        IsDemolished = true;
        Game.Current.Log.Raise(nameof(Killed), Killed, new DamageableKilledEventArgs(this, _lastDamage));
        demolishSfx?.Play();
        Object.Destroy();
    }

    protected override void OnFirstFrame()
    {
        StructureManager.Instance?.AddStructure(this);
        buildingHitSFX ??= AssetManager.Instance.BuildingHitSFX();
    }

    /// <summary>However many hits land in a frame, the bar is brought up to date once.</summary>
    protected sealed override void OnLateUpdate()
    {
        if (!_isBarRequested)
            return;
        _isBarRequested = false;
        if (_healthBar is null && _health != MaxHealth)
            _healthBar = AssetManager.Instance.GetOrCreateHealthBar(Object, HealthBarOffest, _forgetBar ??= _ => _healthBar = null);
        _healthBar?.UpdateHealth(MaxHealth, _health, s_barColor, _health >= MaxHealth ? BarFadeDelay : null);
    }

    protected override void OnRemoved() => StructureManager.Instance?.RemoveStructure(this);

    private void Lose(in DamageArgs args)
    {
        ChangeHealth(-args.Damage);
        DamageTaken?.Invoke(args);
        if (_health == 0)
            Demolish();
    }

    private void ChangeHealth(float by)
    {
        CurrentHealth += by;
        CurrentHealth = MathF.Max(0, MathF.Min(_health, MaxHealth));
    }
}
