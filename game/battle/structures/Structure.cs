/// <summary>Building, turret or barricade of the player.</summary>
public class Structure : Component, ITarget, IDamageable_Health, IHealth
{
    private const float BarFadeDelay = 0.5f;
    private static readonly Color s_barColor = new(1 / 17f, 1, 0);

    /// <summary>Radius at which enemies and explosions hit the structure.</summary>
    public float structureRadius { get; set; }

    /// <summary>Played on every hit. Null: the default sound of buildings.</summary>
    public AudioEvent? buildingHitSFX { get; set; }

    public AudioEvent? demolishSfx { get; init; }
    public Vector3 HealthBarOffest { get; set; } = new(0, 12, 0);

    private readonly HealthValues _health = new();
    private HealthBarBillboard? _healthBar;
    private Action<SceneObject>? _onBarReleased;
    private bool _isBarOutdated;

    public event Action<DamageArgs>? DamageTaken;
    public event Action<DamageableKilledEventArgs>? Killed;
    public event Action<HealthChangedEventArgs>? HealthChanged;

    public IOrderableEvent<DamageValidationEventArgs> DamageValidation => _health.Validation;
    public ExtraValuesCollection BaseMaxHealthAdder => _health.BaseMaxAdder;
    public ExtraValuesCollection MaxHealthScaler => _health.MaxScaler;
    public ExtraValuesCollection ExtraMaxHealthAdder => _health.ExtraMaxAdder;

    public IDamageable_Health Damageable => this;
    public Vector3 Position => Transform.Position;
    public bool IsAlive => CurrentHealth > 0;
    public float RawMaxHealth => _health.RawMax;
    public float MaxHealth => _health.Max;

    protected bool IsInGodMode { get; private set; }

    public bool IsDemolished { get; private set; }

    public float CurrentHealth
    {
        get => _health.Current;
        private set
        {
            float old = _health.Current;
            if (value == old)
                return;
            _health.Current = value;
            Game.Current.Log.Raise(nameof(HealthChanged), HealthChanged, new HealthChangedEventArgs(this, old, value));
            _isBarOutdated = true;
        }
    }

    public virtual float StructureRadius() => structureRadius;

    public Vector3 ClosestPointTo(Vector3 position) => Position + ((position - Position).Normalized() * StructureRadius());

    /// <summary>Sets the maximum before modifiers, and restores full health.</summary>
    public virtual void SetMaxHealth(float rawMaxHealth)
    {
        _health.RawMax = rawMaxHealth;
        CurrentHealth = MaxHealth;
    }

    public virtual void TakeDamage(DamageArgs args)
    {
        if (!IsAlive)
            return;
        DamageArgs hit = _health.BeginHit(args);
        try
        {
            buildingHitSFX?.PlayAt(Transform.Position);
            if (!IsInGodMode)
                ApplyDamage(hit);
        }
        finally
        {
            _health.EndHit();
        }
    }

    /// <param name="healthPercent">Percentage of the maximum health. Negative values deal damage.</param>
    public virtual void Repair(float healthPercent)
    {
        ChangeHealth(healthPercent / 100 * MaxHealth);
        if (CurrentHealth == 0)
            Demolish();
    }

    public void Kill()
    {
        if (IsAlive)
            Demolish();
    }

    /// <summary>Enables or disables invulnerability. Hits still play their sound, except on the main building.</summary>
    public virtual void GodMode(bool state) => IsInGodMode = state;

    /// <summary>Destroys the structure. Further calls, as by later hits in the same frame, do nothing.</summary>
    public virtual void Demolish()
    {
        if (IsDemolished)
            return;
        IsDemolished = true;
        Game.Current.Log.Raise(nameof(Killed), Killed, new DamageableKilledEventArgs(this, _health.Hit));
        demolishSfx?.PlayAt(Transform.Position);
        Object.Destroy();
    }

    protected override void OnFirstFrame()
    {
        StructureManager.Instance?.AddStructure(this);
        buildingHitSFX ??= AssetManager.Instance.BuildingHitSFX();
    }

    /// <summary>Updates the health bar once per frame, whatever the number of hits.</summary>
    protected sealed override void OnLateUpdate()
    {
        if (!_isBarOutdated)
            return;
        _isBarOutdated = false;
        if (_healthBar is null && CurrentHealth != MaxHealth)
            _healthBar = AssetManager.Instance.GetOrCreateHealthBar(Object, HealthBarOffest, _onBarReleased ??= _ => _healthBar = null);
        _healthBar?.UpdateHealth(MaxHealth, CurrentHealth, s_barColor, CurrentHealth >= MaxHealth ? BarFadeDelay : null);
    }

    protected override void OnRemoved() => StructureManager.Instance?.RemoveStructure(this);

    private void ApplyDamage(in DamageArgs args)
    {
        ChangeHealth(-args.Damage);
        DamageTaken?.Invoke(args);
        if (CurrentHealth == 0)
            Demolish();
    }

    private void ChangeHealth(float change)
    {
        CurrentHealth += change;
        CurrentHealth = _health.Clamp(CurrentHealth);
    }
}
