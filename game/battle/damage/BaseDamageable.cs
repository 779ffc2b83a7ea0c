using Orvane.Core;

/// <summary>Health of any object. Hits reduce it, healing restores it.</summary>
/// <remarks>An exception in an event handler reaches the caller that dealt the damage.</remarks>
public abstract class BaseDamageable : Component, IDamageable, IHealth, IHealable
{
    /// <summary>Initial maximum health.</summary>
    public float StartHealth { init => _maxHealth = value; }

    /// <summary>True: damage never reduces the health below 1.</summary>
    public bool StartsImmortal { get; init; }

    /// <summary>True: hits are ignored.</summary>
    public bool StartsInvulnerable { get; init; }

    private readonly DamageValidationEventHandler _damageValidation = new();
    private float _maxHealth = 20;
    private float _currentHealth;
    private bool _isDead;
    private DamageArgs? _lastDamage;        // set only while a hit is processed

    public event Action<DamageArgs>? DamageTaken;
    public event Action<DamageableKilledEventArgs>? Killed;
    public event Action<HealthChangedEventArgs>? HealthChanged;
    public event Action<HealedEventArgs>? Healed;

    public ActivationStack ImmortalityActivator { get; } = new();
    public ActivationStack InvulnerabilityActivator { get; } = new();
    public ExtraValuesCollection BaseMaxHealthAdder { get; } = new();
    public ExtraValuesCollection MaxHealthScaler { get; } = new();
    public ExtraValuesCollection ExtraMaxHealthAdder { get; } = new();
    public IOrderableEvent<DamageValidationEventArgs> DamageValidation => _damageValidation;

    public bool IsImmortal => StartsImmortal || ImmortalityActivator.IsActive;
    public bool IsInvulnerable => StartsInvulnerable || InvulnerabilityActivator.IsActive;
    public bool IsAlive => _currentHealth > 0;
    public float RawMaxHealth => _maxHealth;
    public float MaxHealth => ((_maxHealth + BaseMaxHealthAdder.Adder) * MaxHealthScaler.Multiplier) + ExtraMaxHealthAdder.Adder;
    public float CurrentHealth => _currentHealth;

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
            _lastDamage = null;
        }
    }

    public void Kill()
    {
        if (_isDead)
            return;
        _currentHealth = 0;
        Die();
    }

    /// <summary>Adds health, up to the maximum. Also revives the dead. A negative amount changes nothing.</summary>
    public void Heal(float healthAmount, object? healer)
    {
        float before = _currentHealth, old = MathF.Max(before, 0);
        _currentHealth = healthAmount < 0 ? old : MathF.Min(old + healthAmount, MaxHealth);
        _isDead = _currentHealth <= 0;
        Healed?.Invoke(new HealedEventArgs(this, _currentHealth - old, before <= 0 && _currentHealth > 0, healer));
        HealthChanged?.Invoke(new HealthChangedEventArgs(this, old, _currentHealth));
    }

    /// <summary>Sets the maximum before modifiers. Health above the new maximum is lost; health below it stays the same.</summary>
    public void SetRawMaxHealth(float rawMaxHealth)
    {
        if (rawMaxHealth <= 0)
            throw new ArgumentException(nameof(rawMaxHealth));
        _maxHealth = rawMaxHealth;
        _currentHealth = MathF.Max(0, MathF.Min(_currentHealth, MaxHealth));
    }

    /// <summary>Removes all modifiers and restores full health, without raising events. For pooled objects.</summary>
    public void Restore()
    {
        BaseMaxHealthAdder.Clear();
        MaxHealthScaler.Clear();
        ExtraMaxHealthAdder.Clear();
        _isDead = false;
        _currentHealth = MaxHealth;
    }

    protected override void OnCreated() => Restore();

    private void Take(in DamageArgs args)
    {
        float damage = _damageValidation.Validate(args), old = _currentHealth, applied = MathF.Max(0, MathF.Min(damage, old));
        _lastDamage = args with { Damage = applied };

        _currentHealth = MathF.Max(0, old - applied);
        if (IsImmortal && _currentHealth < 1)
            _currentHealth = 1;
        if (_currentHealth != old)
            HealthChanged?.Invoke(new HealthChangedEventArgs(this, old, _currentHealth));
        DamageTaken?.Invoke(_lastDamage.Value);
        if (!_isDead && _currentHealth <= 0)
            Die();
    }

    private void Die()
    {
        _isDead = true;
        Killed?.Invoke(new DamageableKilledEventArgs(this, _lastDamage));
    }
}
