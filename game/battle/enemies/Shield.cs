using Orvane.Core;

/// <summary>Stands in front of an enemy and has a health of its own. When that is used up it falls to pieces.</summary>
public abstract class Shield : Component, IDamageable_Health
{
    private readonly DamageValidationEventHandler _damageValidation = new();
    private float _health;
    private float _maxHealth;
    private DamageArgs? _lastDamage;        // while it is dealt with

    /// <summary>Never raised.</summary>
    public event Action<DamageArgs>? DamageTaken { add { } remove { } }

    public event Action<DamageableKilledEventArgs>? Killed;

    public IOrderableEvent<DamageValidationEventArgs> DamageValidation => _damageValidation;

    public bool IsAlive => _health > 0;

    /// <summary>It has not broken yet.</summary>
    protected bool IsStanding { get; set; }

    public virtual void InitShield(float health, Enemy holder)
    {
        _health = _maxHealth = health;
        IsStanding = true;
    }

    public bool IsActive() => IsStanding;

    public void TakeDamage(DamageArgs args) => TakeDamage(args.Damage);

    public void TakeDamage(float damage)
    {
        if (!IsAlive || !ScreenManager.Instance!.IsOnScreen(Transform.Position))
            return;
        var validation = new DamageValidationEventArgs(damage, new DamageArgs(damage, default));
        _damageValidation.Execute(validation);
        damage = MathF.Max(0, validation.Damage);
        _lastDamage = new DamageArgs(damage, default);
        _health = MathF.Max(0, MathF.Min(_health - damage, _maxHealth));
        if (_health == 0)
        {
            Log log = Game.Current.Log;
            log.Guard(Path, DestroyShield);
            log.Raise(nameof(Killed), Killed, new DamageableKilledEventArgs(this, _lastDamage));
        }
        _lastDamage = null;
    }

    public void Kill()
    {
        if (IsAlive)
            DestroyShield();
    }

    /// <summary>Nothing happens when it is broken already.</summary>
    public abstract void DestroyShield();
}
