using Orvane.Core;
using Orvane.Core.Dot;
using Orvane.Duskmere.Dot;
using static MaterialsStack;

/// <content>What weapons do to it beside hitting: it burns, is poisoned, shocked or frozen.</content>
public abstract partial class Enemy : IDotCompatibleProvider<IFreezable>
{
    private const float DPS_TICK_RATE = 0.25f;
    private const float FlashLength = 0.1f;

    private static readonly int s_shock = TextHash.Of("shock"), s_shockSwitch = TextHash.Of("_shock"), s_freezeSwitch = TextHash.Of("_freezable");

    private readonly Affliction _burn = new();
    private readonly Affliction _poison = new();
    private int _isPoisonDamage;        // above 0 while poison itself hurts it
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

    /// <summary>Fire or poison that eats at it.</summary>
    private sealed class Affliction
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

    // What follows is set by the template.

    /// <summary>On an object that is switched off until it is needed, like the next.</summary>
    public Particles? burnParticle { set => _burn.Effect = value; }

    public Particles? poisonParticle { set => _poison.Effect = value; }

    /// <summary>How it looks while it is poisoned.</summary>
    public Appearance PoisonedAppearance { get; set; } = Appearance.Plain;

    /// <summary>All that is seen of it, each once: this, and the <see cref="meshParts"/>.</summary>
    public Visual? mesh { get; set; }

    public Visual[] meshParts { get; set; } = [];

    public IFreezable Dot => _freezable;

    public MaterialsStack MaterialsStack => _materialsStack;

    /// <summary>A shock overrules whatever else slows its limbs. After it they move, even in the frost.</summary>
    protected virtual bool HoldsLimbsItself => false;

    public bool IsBurning() => _burn.IsRunning;

    /// <summary>A new fire takes the place of the old one.</summary>
    /// <param name="duration">In seconds.</param>
    /// <param name="dps">Damage in each of them.</param>
    public void Burn(float duration, float dps) => Afflict(_burn, duration, dps);

    /// <summary>Every other hit counts twice, and its own blows half.</summary>
    /// <param name="duration">In seconds.</param>
    /// <param name="dps">Damage in each of them.</param>
    public void Poison(float duration, float dps) => Afflict(_poison, duration, dps);

    /// <summary>A hit that poison does not make worse.</summary>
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

    /// <summary>It stands still and flickers.</summary>
    /// <param name="duration">In seconds.</param>
    public void Shock(float duration)
    {
        if (!IsAlive)
            return;
        if (_shocked)
            EndShock();
        _shocked = true;
        BehaviourDisabler.Activate(s_shockSwitch);
        HoldLimbs(true);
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
        HoldLimbs(false);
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

    /// <summary>A shock stops all its movements, or lets them go on.</summary>
    private void HoldLimbs(bool isHeld)
    {
        float speed = isHeld ? 0 : 1;
        if (HoldsLimbsItself)
            ani?.Speed = speed;
        else
            AnimatorSpeedScaler[s_shock] = speed;
    }

    private void Afflict(Affliction affliction, float duration, float dps)
    {
        affliction.DamagePerSecond = dps;
        affliction.EndTime = Clock.Now + duration;
        if (!affliction.IsRunning)
            StartRoutine(Suffer(affliction));
    }

    private IEnumerator<Wait> Suffer(Affliction affliction)
    {
        affliction.Begin();
        if (affliction == _poison)
            _materialsStack.SetMaterial(MaterialsStackKey.Poison, PoisonedAppearance);
        yield return Wait.Seconds(DPS_TICK_RATE);
        while (!_removing && !Clock.HasReached(affliction.EndTime))
        {
            float damage = affliction.DamagePerSecond * DPS_TICK_RATE;
            if (affliction == _poison)
                TakePoisonDamage(damage, Position, 1, explosion: false);
            else
                TakeDamage(damage, Position, Vector3.Zero, 1, explosion: false);
            yield return Wait.Seconds(DPS_TICK_RATE);
        }
        affliction.End();
        if (affliction == _poison && !_removing)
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
        Hold(0);
    }

    private void Thaw()
    {
        BehaviourDisabler.TryDeactivate(s_freezeSwitch);
        Hold(1);
        _coldDamageable.Restore();
    }

    private void Hold(float speed)
    {
        AnimatorSpeedScaler[s_freezeSwitch] = speed;
        MoveSpeedScaler[s_freezeSwitch] = speed;
    }

    private void TakeFrostTick(ADot.TickArgs tick) => TakeDamage(new DamageArgs(tick.damage, Position));
}
