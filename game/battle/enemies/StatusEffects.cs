using Orvane.Duskmere.Dot;
using static MaterialsStack;

/// <summary>Burning, poison, shock and frost of an <see cref="Enemy"/>.</summary>
public sealed class StatusEffects : Component
{
    private const float DPS_TICK_RATE = 0.25f;          // seconds
    private const float FlashLength = 0.1f;

    private static readonly int s_shock = TextHash.Of("shock"), s_shockSwitch = TextHash.Of("_shock"), s_freezeSwitch = TextHash.Of("_freezable");

    private readonly DamageOverTime _burn = new();
    private readonly DamageOverTime _poison = new();
    private Enemy _enemy = null!;
    private Damageable_Cold _coldDamageable = null!;
    private Freezable _freezable = null!;
    private int _isPoisonDamage;        // above 0 while poison deals the damage
    private bool _shocked;
    private Routine? _shockRoutine;

    /// <summary>Effect while burning. Its object is inactive until needed.</summary>
    public Particles? burnParticle { init => _burn.Effect = value; }

    /// <summary>Effect while poisoned. Its object is inactive until needed.</summary>
    public Particles? poisonParticle { init => _poison.Effect = value; }

    public required Appearance PoisonedAppearance { get; init; }

    /// <summary>Factor on the duration of shocks.</summary>
    public float ShockFactor { get; init; } = 1;

    /// <summary>Appearance of the enemy's visuals.</summary>
    public MaterialsStack MaterialsStack { get; private set; } = null!;

    public IFreezable Freezable => _freezable;

    public bool IsBurning => _burn.IsRunning;

    public bool IsPoisoned => _poison.IsRunning;

    /// <summary>Factor for damage that the enemy takes: 2 while it is poisoned, except for the damage of poison.</summary>
    public float DamageFactor => IsPoisoned && _isPoisonDamage == 0 ? 2 : 1;

    /// <summary>Deals damage over time. Replaces a fire that is already burning.</summary>
    /// <param name="duration">Seconds.</param>
    /// <param name="dps">Damage per second.</param>
    public void Burn(float duration, float dps) => StartDamageOverTime(_burn, duration, dps);

    public void EndBurning() => _burn.End();

    /// <summary>Deals damage over time. Meanwhile all other damage is doubled, and the enemy's own melee hits are halved.</summary>
    /// <inheritdoc cref="Burn"/>
    public void Poison(float duration, float dps) => StartDamageOverTime(_poison, duration, dps);

    /// <summary>Deals damage that is not doubled while the enemy is poisoned.</summary>
    public void TakePoisonDamage(float damage, Vector3 hitPos, float power, bool explosion)
    {
        _isPoisonDamage++;
        try
        {
            _enemy.TakeDamage(damage, hitPos, Vector3.Zero, power, explosion);
        }
        finally
        {
            _isPoisonDamage--;
        }
    }

    /// <summary>Stops the enemy and makes it flicker.</summary>
    /// <param name="duration">Seconds.</param>
    public void Shock(float duration)
    {
        if (!_enemy.IsAlive)
            return;
        if (_shocked)
            EndShock();
        _shocked = true;
        _enemy.BehaviourDisabler.Activate(s_shockSwitch);
        SetAnimationStopped(true);
        _shockRoutine = StartRoutine(ShockRoutine(duration * ShockFactor));
    }

    protected override void OnCreated()
    {
        _enemy = Object.Get<Enemy>()!;
        MaterialsStack = _enemy.mesh is { } mesh ? new MaterialsStack([.. _enemy.meshParts, mesh]) : new MaterialsStack(_enemy.meshParts);
        _coldDamageable = Object.Get<Damageable_Cold>()!;
        _coldDamageable.Killed += FreezeWhenCold;
        _freezable = new Freezable(MaterialsStack, this.FindDeepChildB("VFX_Burning_Unit")!, TakeFrostTick, DotMultipleActivationType.NewDuration, Object);
        _freezable.Starts += _ => Freeze();
        _freezable.Ends += _ => Thaw();
    }

    private void StartDamageOverTime(DamageOverTime dot, float duration, float dps)
    {
        dot.DamagePerSecond = dps;
        dot.EndTime = Clock.Now + duration;
        if (!dot.IsRunning)
            StartRoutine(DamageOverTimeRoutine(dot));
    }

    private IEnumerator<Wait> DamageOverTimeRoutine(DamageOverTime dot)
    {
        dot.Begin();
        if (dot == _poison)
            MaterialsStack.SetMaterial(MaterialsStackKey.Poison, PoisonedAppearance);
        yield return Wait.Seconds(DPS_TICK_RATE);
        while (!_enemy.IsBeingRemoved && !Clock.HasReached(dot.EndTime))
        {
            float damage = dot.DamagePerSecond * DPS_TICK_RATE;
            if (dot == _poison)
                TakePoisonDamage(damage, _enemy.Position, 1, explosion: false);
            else
                _enemy.TakeDamage(damage, _enemy.Position, Vector3.Zero, 1, explosion: false);
            yield return Wait.Seconds(DPS_TICK_RATE);
        }
        dot.End();
        if (dot == _poison && !_enemy.IsBeingRemoved)
            MaterialsStack.RemoveMaterial(MaterialsStackKey.Poison);
    }

    private IEnumerator<Wait> ShockRoutine(float duration)
    {
        float pairs = duration / (2 * FlashLength);
        for (int flash = 0; flash / 2 < pairs && _enemy.IsAlive; flash++)
        {
            MaterialsStack.SetMaterial(MaterialsStackKey.Shock, flash % 2 == 0 ? AssetManager.Instance.BlackMaterial : AssetManager.Instance.WhiteMaterial);
            yield return Wait.Seconds(FlashLength);
        }
        EndShock();
    }

    private void EndShock()
    {
        _shocked = false;
        _shockRoutine?.Stop();
        if (_enemy.IsBeingRemoved)
            _enemy.SetDeadColor();
        else
            MaterialsStack.RemoveMaterial(MaterialsStackKey.Shock);
        SetAnimationStopped(false);
        _enemy.BehaviourDisabler.TryDeactivate(s_shockSwitch);
    }

    private void SetAnimationStopped(bool isStopped)
    {
        float speed = isStopped ? 0 : 1;
        if (_enemy.ShockOverridesAnimatorSpeed)
            _enemy.ani?.Speed = speed;
        else
            _enemy.AnimatorSpeedScaler[s_shock] = speed;
    }

    private void FreezeWhenCold(DamageableKilledEventArgs death)
    {
        if (death.DamageArgs is { } hit && hit.TryGetComponentOnDamager(out IFreezer? freezer))
            _freezable.TryStart(freezer.Duration, freezer.DamagePerSecond, freezer.ImposeDamage);
        _coldDamageable.Restore();
    }

    private void Freeze()
    {
        if (_coldDamageable.IsAlive)
            _coldDamageable.Kill();
        _enemy.BehaviourDisabler.Activate(s_freezeSwitch);
        SetFreezeSpeed(0);
    }

    private void Thaw()
    {
        _enemy.BehaviourDisabler.TryDeactivate(s_freezeSwitch);
        SetFreezeSpeed(1);
        _coldDamageable.Restore();
    }

    private void SetFreezeSpeed(float speed)
    {
        _enemy.AnimatorSpeedScaler[s_freezeSwitch] = speed;
        _enemy.MoveSpeedScaler[s_freezeSwitch] = speed;
    }

    private void TakeFrostTick(ADot.TickArgs tick) => _enemy.TakeDamage(new DamageArgs(tick.damage, _enemy.Position));

    /// <summary>Burning or poison: damage at fixed intervals until its end time.</summary>
    private sealed class DamageOverTime
    {
        public float DamagePerSecond { get; set; }
        public double EndTime { get; set; }
        public bool IsRunning { get; private set; }
        public Particles? Effect { get; set; }

        public void Begin()
        {
            IsRunning = true;
            Effect?.Object.SetActive(true);
            Effect?.Play();
        }

        public void End()
        {
            IsRunning = false;
            Effect?.Stop();
        }
    }
}
