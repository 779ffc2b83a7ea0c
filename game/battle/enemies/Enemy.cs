using Orvane.Core;

/// <summary>Whatever marches on the base: it looks for something to attack, walks up to it, and strikes until one of them falls.</summary>
/// <remarks>A kind tells how it moves its limbs and, where that is something special, how it attacks.</remarks>
public abstract partial class Enemy : Component, ITarget
{
    private const float FacesExactly = 0.9999f;
    private const float LongestStep = 1;
    private const float BaseIsKnownFrom = 20;       // along x: beyond it everybody finds something to attack, however far it is

    private static readonly int s_pause = TextHash.Of("pause");

    private bool _walksAtRandomSpeed;
    private float _baseMoveSpeed;
    private float _moveSpeed;
    private bool _firstTargetSpotted;
    private bool _won;                  // over the player: it walks off
    private bool _gamePaused;

    private bool _attacking;            // until that is over it does nothing else
    private double _timeToAttack;       // the next time, at the earliest
    private double _hitTime, _attackEnd;
    private DamageCache? _blow;         // on its way, until it lands

    /// <summary>What an attack aims at when it begins.</summary>
    public readonly record struct DamageCache(ITarget? Target, Vector3 ClosestPoint, Vector3 AttackDirection);

    // What follows is set by the template.

    public Animator? ani { get; set; }

    /// <summary>The body of the living.</summary>
    public CapsuleCollider thisCol { get; set; } = null!;

    /// <summary>One for each variant of its attack.</summary>
    public AnimationClip[] attackAnimations { get; set; } = [];

    /// <summary>How far each of them is when it hits, in percent.</summary>
    public float[] animationDamagePercents { get; set; } = [];

    /// <summary>It walks towards what it faces at least this well: a cosine.</summary>
    public float moveAngle { get; init; } = 0.85f;

    public UnitStats Stats { get; private set; } = null!;
    public ITarget? CurrentTarget { get; set; }
    public bool IsCurrentTargetValid => IsTargetValid(CurrentTarget);

    /// <summary>How fast its limbs move.</summary>
    public ExtraValuesCollection AnimatorSpeedScaler { get; } = new();

    public ExtraValuesCollection MoveSpeedScaler { get; } = new();

    /// <summary>While on, it neither steps nor strikes.</summary>
    public ActivationStack BehaviourDisabler { get; } = new();

    public Vector3 Position => Transform.Position;
    public IDamageable_Health Damageable => this;
    public Collider Body => thisCol;
    public bool IsValid => IsAlive;

    protected static EnemyManager Manager => EnemyManager.Instance!;

    /// <summary>Nothing keeps it from doing what it wants.</summary>
    protected bool IsFree => !_gamePaused && !_attacking && !_won && IsAlive;

    public static bool IsTargetValid(ITarget? target) => target is { IsValid: true };

    public Vector3 ClosestPointTo(Vector3 position) => thisCol.ClosestPoint(position);

    public float DistanceTo(Vector3 point) => Vector3.Distance(point, ClosestPointTo(point));

    /// <summary>To be told before its first step.</summary>
    /// <param name="random">False: as fast as its kind is on average.</param>
    public void SetSpeedType(bool random) => _walksAtRandomSpeed = random;

    public void PauseGame(bool pause)
    {
        _gamePaused = pause;
        AnimatorSpeedScaler[s_pause] = pause ? 0 : 1;
        CalculateMovementSpeed();
    }

    /// <summary>The player has lost.</summary>
    public void Victory()
    {
        _won = true;
        Run(rnd: false);
    }

    /// <summary>No kind has a dance: it stops walking.</summary>
    public void Dance() => Idle();

    /// <summary>Starts its walk.</summary>
    /// <param name="rnd">From anywhere in the cycle, so that a crowd does not march in step.</param>
    protected abstract void Run(bool rnd);

    /// <summary>Starts an attack.</summary>
    /// <returns>The index of its clip.</returns>
    protected abstract int GetAttackVariant();

    protected abstract void Idle();

    protected override void OnShown()
    {
        EventManager.OnPause += PauseGame;
        EventManager.OnDefeat += Victory;
        if (_blow is not null && Clock.HasReached(_hitTime))
            EndAttack(_hitTime);        // it was held back when the blow should have landed
        PauseGame(EventManager.IsGamePaused);
    }

    protected override void OnHidden()
    {
        EventManager.OnPause -= PauseGame;
        EventManager.OnDefeat -= Victory;
    }

    protected override void OnFirstFrame()
    {
        if (!IsAlive)
            return;                     // killed before it began
        Manager.AddEnemyAsActive(this);
        Stats.SetHealth(Stats.MaxHealth);
        _baseMoveSpeed = _walksAtRandomSpeed ? Stats.RandomSpeed : Stats.AverageSpeed;
        CalculateMovementSpeed();
        Run(rnd: true);
    }

    protected override void OnPhysicsStep()
    {
        if (_attacking)
            GoOnAttacking();
        if (_gamePaused || _attacking || !IsAlive)
            return;
        if (_won)
        {
            DestroyOffScreen();
            return;
        }

        bool hasTarget = IsCurrentTargetValid;
        if (!hasTarget && ScreenManager.Instance!.IsOnScreen(Position))
        {
            CurrentTarget = FindTarget();
            hasTarget = IsCurrentTargetValid;
        }
        _firstTargetSpotted |= hasTarget;
        if (hasTarget)
            HandleTarget(CurrentTarget!);
        else
            Walk();
    }

    /// <summary>Straight ahead, wherever its target is.</summary>
    protected virtual void StepForward() => Transform.Position += Transform.Forward * MathF.Min(_moveSpeed * Clock.Delta, LongestStep);

    /// <summary>Begins to strike at its target.</summary>
    protected virtual void AttackTarget()
    {
        int variant = GetAttackVariant();
        float length = attackAnimations[variant].Length;
        _hitTime = Clock.Now + (length * animationDamagePercents[variant] / 100);
        _attackEnd = Clock.Now + length;
        Vector3 point = CurrentTarget!.ClosestPointTo(Position);
        _blow = new DamageCache(CurrentTarget, point, (point - Position).Normalized());
        _attacking = true;
    }

    /// <summary>The blow lands, or the shot leaves.</summary>
    protected virtual void DoAttackDefinedByUnitType(in DamageCache cache)
    {
        if (IsCurrentTargetValid)
            cache.Target!.Damageable!.TakeDamage(new DamageArgs(_poison.IsRunning ? Stats.Damage / 2 : Stats.Damage, cache.ClosestPoint, cache.AttackDirection, 0, false, null));
    }

    private void Walk()
    {
        Run(rnd: false);
        StepForward();
    }

    private void CalculateMovementSpeed()
    {
        _moveSpeed = _gamePaused ? 0 : MathF.Max(0, _baseMoveSpeed * MoveSpeedScaler.Multiplier);
        ani?.SetFloat("speed", _moveSpeed / Stats.SpeedCoef);
    }

    /// <summary>Troops before buildings, near before far. Who has not yet seen anything to attack walks on until he does.</summary>
    private ITarget? FindTarget()
    {
        Vector3 position = Position;
        AllyManager allies = AllyManager.Instance!;
        if (allies.ClosestAlly(position, Stats.AggroRange) is { } ally)
            return ally;
        Structure? structure = StructureManager.Instance!.ClosestStructure(position, mainLast: true);
        if (structure is not null && Vector3.Distance(structure.Position, position) <= Stats.AggroRange)
            return structure;
        return position.X > BaseIsKnownFrom || _firstTargetSpotted ? allies.ClosestAlly(position, float.MaxValue) ?? structure : null;
    }

    private void HandleTarget(ITarget target)
    {
        Vector3 position = target.Position;
        float facing = FacingOf(position);
        if (facing <= FacesExactly)
        {
            FacePosition(position, facing);
            facing = FacingOf(position);
        }
        if (!IsInAttackRange(target))
        {
            if (facing > moveAngle)
                Walk();
        }
        else if (_timeToAttack < Clock.Now)
        {
            AttackTarget();
        }
        else
        {
            Idle();
        }
    }

    /// <summary>Walks off, and is gone as soon as nobody sees it.</summary>
    private void DestroyOffScreen()
    {
        StepForward();
        if (!ScreenManager.Instance!.IsOffScreen(Position))
            return;
        StartRoutine(RemoveObject(0));
        Object.Destroy();
    }

    private void GoOnAttacking()
    {
        if (_blow is { } blow && Clock.HasReached(_hitTime))
        {
            _blow = null;
            if (IsAlive)
                DoAttackDefinedByUnitType(blow with { Target = CurrentTarget });
        }
        if (Clock.HasReached(_attackEnd))
            EndAttack(Clock.Now);
    }

    private void EndAttack(double time)
    {
        _blow = null;
        _attacking = false;
        _timeToAttack = time + Stats.AttackDelay;
    }

    private bool IsInAttackRange(ITarget target)
    {
        Vector3 position = Position;
        Vector3 closest = target.ClosestPointTo(position with { Y = target.Position.Y });
        return Vector3.DistanceSquared(position, closest) < Stats.AttackRange * Stats.AttackRange;
    }

    /// <summary>Slowly towards what is far or nearly faced, fast towards what is near and behind.</summary>
    private void FacePosition(Vector3 point, float facing)
    {
        float range = Stats.AggroRange;
        float distance = MathF.Max(1, MathF.Min(Vector3.Distance(Position, point), range));
        float speed = Math.Clamp(10 - (distance / (range / 10)) - (10 * facing), 2, 10);
        Transform.TurnTowards(LevelWayTo(point), speed * Clock.Delta);
    }

    private float FacingOf(Vector3 point) => Vector3.Dot(LevelWayTo(point).Normalized(), Transform.Forward);

    private Vector3 LevelWayTo(Vector3 point) => (point - Position) with { Y = 0 };
}
