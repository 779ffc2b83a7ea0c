using System.Diagnostics;

/// <summary>Weapon of a troop. Finds its own target, rotates to it, and attacks when the cooldown is over.</summary>
public abstract class WeaponBase : Component, IAttacker, ITargetFinderParent, IDefaultItemUpgradesProvider, ISetUpUpgrades
{
    public ITargetFinder TargetFinder { get; set; } = null!;

    /// <summary>Name of the upgrade that sets the damage. Disabled: upgrades do not change it.</summary>
    public OptionalField<string> SetUpDamageUpgradesName { get; init; } = new("Damage");

    private double _timeToAttack;           // seconds; infinite during an attack

    /// <summary>Damage per hit.</summary>
    public float Damage { get; set; }

    public float AttackRange { get; set; }

    /// <summary>Seconds from the end of an attack to the next one.</summary>
    public float CooldownDuration { get; set; }

    /// <summary>False: the troop stands still while the weapon has a target.</summary>
    public bool CanAttackInMovement { get; set; }

    public ITarget? CurrentTarget { get; set; }
    public bool IsAttacking { get; set; }

    public bool BlocksMovement => !CanAttackInMovement && (IsAttacking || AsAttacker.IsCurrentTargetValid);
    public IAttacker AsAttacker => this;
    public Vector3 Position => Transform.Position;
    public virtual Vector3 Forward => Transform.Forward;
    public virtual AngleRange VisionRange => new(360, 0);

    Transform IAttacker.transform => Transform;

    public virtual IReadOnlyDictionary<string, DefaultItemUpgradeValue> DefaultPropertiesUpgrades =>
        SetUpDamageUpgradesName.Value is { } name ? new Dictionary<string, DefaultItemUpgradeValue> { [name] = Damage } : [];

    public virtual void SetUpUpgrades(IReadOnlyDictionary<string, ComputedItemUpgradeValue> upgrades)
    {
        if (SetUpDamageUpgradesName.Value is { } name && upgrades.TryGetValue(name, out ComputedItemUpgradeValue damage))
            Damage = damage.UpgradeValue.Value;
    }

    /// <summary>Stops the weapon when its troop dies.</summary>
    public void Kill() => Dispose();

    public ITarget? FindTarget() => TargetFinder.FindTarget(this);

    /// <summary>Disables the weapon and ends its attack.</summary>
    protected virtual void Dispose()
    {
        IsEnabled = false;
        StopRoutines();
    }

    protected override void OnShown() => StartRoutine(RunAttacks());

    protected override void OnUpdate()
    {
        DrawRange();
        bool isInRange = IsTargetInRange();
        if (!isInRange)
        {
            CurrentTarget = FindTarget();
            isInRange = IsTargetInRange();
        }
        if (isInRange)
        {
            Vector3 point = AsAttacker.FindPointToFace(CurrentTarget!);
            FacePosition(point);
            if (Clock.Now > _timeToAttack && ItLooksAtPosition(point))
                (_timeToAttack, IsAttacking) = (double.PositiveInfinity, true);
        }
        else if (!IsAttacking)
        {
            ProcessIdle();
        }
    }

    protected override void OnRemoved() => Dispose();

    [Conditional(DebugManager.Symbol)] protected virtual void DrawRange() => DebugManager.DrawWeaponRange(Position, AttackRange);

    /// <summary>Called in every frame without a target in range.</summary>
    protected virtual void ProcessIdle() { }

    /// <summary>Steps of an attack on the current target. Enumerated again for each attack.</summary>
    protected abstract IEnumerable<Wait> Attack();

    protected abstract bool ItLooksAtPosition(Vector3 point);

    /// <summary>Rotates towards a point, as far as possible in one frame.</summary>
    protected abstract void FacePosition(Vector3 point);

    /// <summary>False for a target that has left the screen, where nothing can hurt it. A weapon that kept it would hold its troop there for ever.</summary>
    private bool IsTargetInRange() => AsAttacker.IsCurrentTargetValid && ScreenManager.Instance?.IsOnScreen(CurrentTarget!.Position) != false
        && AsAttacker.IsInRange(CurrentTarget!, AttackRange);

    /// <summary>Runs all attacks in one routine, which enumerates their steps again and so allocates nothing.</summary>
    private IEnumerator<Wait> RunAttacks()
    {
        IEnumerable<Wait> attack = Attack();
        while (true)
        {
            yield return Wait.NextFrame;
            if (!IsAttacking)
                continue;
            foreach (Wait wait in attack)
                yield return wait;
            IsAttacking = false;
            _timeToAttack = Clock.Now + CooldownDuration;
        }
    }
}
