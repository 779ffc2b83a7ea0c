/// <summary>Health of any object. Hits reduce it, healing restores it.</summary>
/// <remarks>An exception in an event handler reaches the caller that dealt the damage.</remarks>
public abstract class BaseDamageable : Component, IDamageable, IHealth, IHealable
{
    /// <summary>Initial maximum health.</summary>
    public float StartHealth { init => _health.RawMax = value; }

    /// <summary>True: damage never reduces the health below 1.</summary>
    public bool StartsImmortal { get; init; }

    /// <summary>True: hits are ignored.</summary>
    public bool StartsInvulnerable { get; init; }

    private readonly HealthValues _health = new() { RawMax = 20 };
    private bool _isDead;

    public event Action<DamageArgs>? DamageTaken;
    public event Action<DamageableKilledEventArgs>? Killed;
    public event Action<HealthChangedEventArgs>? HealthChanged;
    public event Action<HealedEventArgs>? Healed;

    public ActivationStack ImmortalityActivator { get; } = new();
    public ActivationStack InvulnerabilityActivator { get; } = new();
    public ExtraValuesCollection BaseMaxHealthAdder => _health.BaseMaxAdder;
    public ExtraValuesCollection MaxHealthScaler => _health.MaxScaler;
    public ExtraValuesCollection ExtraMaxHealthAdder => _health.ExtraMaxAdder;
    public IOrderableEvent<DamageValidationEventArgs> DamageValidation => _health.Validation;

    public bool IsImmortal => StartsImmortal || ImmortalityActivator.IsActive;
    public bool IsInvulnerable => StartsInvulnerable || InvulnerabilityActivator.IsActive;
    public bool IsAlive => CurrentHealth > 0;
    public float RawMaxHealth => _health.RawMax;
    public float MaxHealth => _health.Max;

    public float CurrentHealth
    {
        get => _health.Current;
        private set => _health.Current = value;
    }

    public void TakeDamage(DamageArgs args)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(args.Damage, nameof(args.Damage));
        if (IsInvulnerable)
            return;
        try
        {
            Take(args);
        }
        finally
        {
            _health.EndHit();
        }
    }

    public void Kill()
    {
        if (_isDead)
            return;
        CurrentHealth = 0;
        Die();
    }

    /// <summary>Adds health, up to the maximum. Also revives the dead. A negative amount changes nothing.</summary>
    public void Heal(float healthAmount, object? healer)
    {
        float before = CurrentHealth, old = MathF.Max(before, 0);
        CurrentHealth = healthAmount < 0 ? old : MathF.Min(old + healthAmount, MaxHealth);
        _isDead = CurrentHealth <= 0;
        Healed?.Invoke(new HealedEventArgs(this, CurrentHealth - old, before <= 0 && CurrentHealth > 0, healer));
        HealthChanged?.Invoke(new HealthChangedEventArgs(this, old, CurrentHealth));
    }

    /// <summary>Sets the maximum before modifiers. Health above the new maximum is lost; health below it stays the same.</summary>
    public void SetRawMaxHealth(float rawMaxHealth)
    {
        if (rawMaxHealth <= 0)
            throw new ArgumentException(nameof(rawMaxHealth));
        _health.RawMax = rawMaxHealth;
        CurrentHealth = _health.Clamp(CurrentHealth);
    }

    /// <summary>Removes all modifiers and restores full health, without raising events. For pooled objects.</summary>
    public void Restore()
    {
        _health.ClearModifiers();
        _isDead = false;
        CurrentHealth = MaxHealth;
    }

    protected override void OnCreated() => Restore();

    private void Take(in DamageArgs args)
    {
        DamageArgs hit = _health.BeginHit(args, isLimited: true);
        float old = CurrentHealth;
        CurrentHealth = old - hit.Damage;
        if (IsImmortal && CurrentHealth < 1)
            CurrentHealth = 1;
        if (CurrentHealth != old)
            HealthChanged?.Invoke(new HealthChangedEventArgs(this, old, CurrentHealth));
        DamageTaken?.Invoke(hit);
        if (!_isDead && CurrentHealth <= 0)
            Die();
    }

    private void Die()
    {
        _isDead = true;
        Killed?.Invoke(new DamageableKilledEventArgs(this, _health.Hit));
    }
}
