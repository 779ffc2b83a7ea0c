using Orvane.Core;
using Orvane.Core.Dot;
using Orvane.Duskmere.Dot;
using static MaterialsStack;

/// <content>Status effects: burning, poisoned, shocked, frozen.</content>
public abstract partial class Enemy : IDotCompatibleProvider<IFreezable>
{
    private const float DPS_TICK_RATE = 0.25f;
    private const float FlashLength = 0.1f;

    private static readonly int s_shock = TextHash.Of("shock"), s_shockSwitch = TextHash.Of("_shock"), s_freezeSwitch = TextHash.Of("_freezable");

    private readonly DamageOverTime _burn = new();
    private readonly DamageOverTime _poison = new();
    private int _isPoisonDamage;        // above 0 while poison deals the damage
    private Damageable_Cold _coldDamageable = null!;
    private Freezable _freezable = null!;
    private MaterialsStack _materialsStack = null!;
    private bool _shocked;
    private Routine? _shockRoutine;

    protected Enemy()
    {
        AnimatorSpeedScaler.ValuesChanged += speed => ani?.Speed = speed.Multiplier;
        MoveSpeedScaler.ValuesChanged += _ => CalculateMovementSpeed();
        BehaviourDisabler.StateChanged += isOn => IsEnabled = !isOn;
    }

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

    // Set by the template.

    /// <summary>Effect while burning. Its object is inactive until needed.</summary>
    public Particles? burnParticle { set => _burn.Effect = value; }

    /// <summary>Effect while poisoned. Its object is inactive until needed.</summary>
    public Particles? poisonParticle { set => _poison.Effect = value; }

    public Appearance PoisonedAppearance { get; set; } = Appearance.Plain;

    /// <summary>Main visual. <see cref="meshParts"/> holds the others, without this one.</summary>
    public Visual? mesh { get; set; }

    public Visual[] meshParts { get; set; } = [];

    public IFreezable Dot => _freezable;

    public MaterialsStack MaterialsStack => _materialsStack;

    /// <summary>True: a shock sets the animator's speed directly. After it the animation plays, even while frozen.</summary>
    protected virtual bool ShockOverridesAnimatorSpeed => false;

    public bool IsBurning() => _burn.IsRunning;

    /// <summary>Deals damage over time. Replaces a fire that is already burning.</summary>
    /// <param name="duration">In seconds.</param>
    /// <param name="dps">Damage in each of them.</param>
    public void Burn(float duration, float dps) => StartDamageOverTime(_burn, duration, dps);

    /// <summary>Deals damage over time. Meanwhile all other damage is doubled, and the enemy's own attacks are halved.</summary>
    /// <param name="duration">In seconds.</param>
    /// <param name="dps">Damage in each of them.</param>
    public void Poison(float duration, float dps) => StartDamageOverTime(_poison, duration, dps);

    /// <summary>Deals damage that is not doubled while the enemy is poisoned.</summary>
    public void TakePoisonDamage(float damage, Vector3 hitPos, float power, bool explosion)
    {
        _isPoisonDamage++;
        try
        {
            TakeDamage(damage, hitPos, Vector3.Zero, power, explosion);
        }
        finally
        {
            _isPoisonDamage--;
        }
    }

    /// <summary>Stops the enemy and makes it flicker.</summary>
    /// <param name="duration">In seconds.</param>
    public void Shock(float duration)
    {
        if (!IsAlive)
            return;
        if (_shocked)
            EndShock();
        _shocked = true;
        BehaviourDisabler.Activate(s_shockSwitch);
        SetAnimationStopped(true);
        _shockRoutine = StartRoutine(ShockRoutine(duration));
    }

    protected virtual void EndShock()
    {
        _shocked = false;
        _shockRoutine?.Stop();
        if (_removing)
            SetDeadColor();
        else
            _materialsStack.RemoveMaterial(MaterialsStackKey.Shock);
        SetAnimationStopped(false);
        BehaviourDisabler.TryDeactivate(s_shockSwitch);
    }

    protected override void OnCreated()
    {
        Stats = Object.Get<UnitStats>()!;
        _materialsStack = mesh is null ? new MaterialsStack(meshParts) : new MaterialsStack([.. meshParts, mesh]);
        _coldDamageable = Object.Get<Damageable_Cold>()!;
        _coldDamageable.Killed += FreezeWhenCold;
        _freezable = new Freezable(_materialsStack, this.FindDeepChildB("VFX_Burning_Unit")!, TakeFrostTick, DotMultipleActivationType.NewDuration, Object);
        _freezable.Starts += _ => Freeze();
        _freezable.Ends += _ => Thaw();
    }

    private void SetAnimationStopped(bool isStopped)
    {
        float speed = isStopped ? 0 : 1;
        if (ShockOverridesAnimatorSpeed)
            ani?.Speed = speed;
        else
            AnimatorSpeedScaler[s_shock] = speed;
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
            _materialsStack.SetMaterial(MaterialsStackKey.Poison, PoisonedAppearance);
        yield return Wait.Seconds(DPS_TICK_RATE);
        while (!_removing && !Clock.HasReached(dot.EndTime))
        {
            float damage = dot.DamagePerSecond * DPS_TICK_RATE;
            if (dot == _poison)
                TakePoisonDamage(damage, Position, 1, explosion: false);
            else
                TakeDamage(damage, Position, Vector3.Zero, 1, explosion: false);
            yield return Wait.Seconds(DPS_TICK_RATE);
        }
        dot.End();
        if (dot == _poison && !_removing)
            _materialsStack.RemoveMaterial(MaterialsStackKey.Poison);
    }

    private IEnumerator<Wait> ShockRoutine(float duration)
    {
        float pairs = duration / (2 * FlashLength);
        for (int flash = 0; flash / 2 < pairs && IsAlive; flash++)
        {
            _materialsStack.SetMaterial(MaterialsStackKey.Shock, flash % 2 == 0 ? AssetManager.Instance.BlackMaterial : AssetManager.Instance.WhiteMaterial);
            yield return Wait.Seconds(FlashLength);
        }
        EndShock();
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
        BehaviourDisabler.Activate(s_freezeSwitch);
        SetFreezeSpeed(0);
    }

    private void Thaw()
    {
        BehaviourDisabler.TryDeactivate(s_freezeSwitch);
        SetFreezeSpeed(1);
        _coldDamageable.Restore();
    }

    private void SetFreezeSpeed(float speed)
    {
        AnimatorSpeedScaler[s_freezeSwitch] = speed;
        MoveSpeedScaler[s_freezeSwitch] = speed;
    }

    private void TakeFrostTick(ADot.TickArgs tick) => TakeDamage(new DamageArgs(tick.damage, Position));
}
