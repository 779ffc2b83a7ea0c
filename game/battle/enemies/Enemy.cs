using Orvane.Core;

/// <summary>Whatever marches on the base: it looks for something to attack, walks up to it, and strikes until one of them falls.</summary>
/// <remarks>A kind tells how it moves its limbs and, where that is something special, how it attacks.</remarks>
public abstract partial class Enemy : Component, ITarget, IDamageable_Health
{
    private const float FacesExactly = 0.9999f;
    private const float LongestStep = 1;
    private const float BaseIsKnownFrom = 20;       // along x: beyond it everybody finds something to attack, however far

    private static readonly int s_pauseKey = TextHash.Of("pause");

    public required CapsuleCollider thisCol { get; init; }
    public Animator? ani { get; init; }

    /// <summary>One for each variant of its attack.</summary>
    public required AnimationClip[] attackAnimations { get; init; }

    /// <summary>How far each of them is when it hits, in percent.</summary>
    public required float[] animationDamagePercents { get; init; }

    /// <summary>It walks towards what it faces as well as this: a cosine.</summary>
    public float moveAngle { get; init; } = 0.85f;

    private bool _walksAtRandomSpeed;
    private float _baseMoveSpeed;
    private float _moveSpeed;
    private bool _firstTargetSpotted;
    private bool _won;                  // the player has lost: it walks off
    private bool _gamePaused;

    private double _timeToAttack;       // not earlier than this
    private double _hitTime, _attackEnd;
    private DamageCache? _blow;         // until it has landed

    protected Enemy()
    {
        AnimatorSpeedScaler.ValuesChanged += speed => ani?.Speed = speed.Multiplier;
        MoveSpeedScaler.ValuesChanged += _ => CalculateMovementSpeed();
        BehaviourDisabler.StateChanged += isOff => IsEnabled = !isOff;
    }

    /// <summary>What an attack aims at when it begins.</summary>
    public readonly record struct DamageCache(ITarget? Target, Vector3 ClosestPoint, Vector3 AttackDirection);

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

    protected EnemyManager Manager { get; private set; } = null!;

    /// <summary>Until its attack is over it does nothing else.</summary>
    protected bool IsAttacking { get; private set; }

    public static bool IsTargetValid(ITarget? target) => target is { IsValid: true };

    public Vector3 ClosestPointTo(Vector3 position) => thisCol.ClosestPoint(position);

    public float DistanceTo(Vector3 point) => Vector3.Distance(point, ClosestPointTo(point));

    /// <summary>To be told before its first step.</summary>
    /// <param name="random">False: at the middle of what its kind can do.</param>
    public void SetSpeedType(bool random) => _walksAtRandomSpeed = random;

    public void PauseGame(bool pause)
    {
        _gamePaused = pause;
        AnimatorSpeedScaler[s_pauseKey] = pause ? 0 : 1;
        CalculateMovementSpeed();
    }

    /// <summary>Over the player.</summary>
    public void Victory()
    {
        _won = true;
        Run(rnd: false);
    }

    /// <summary>Starts the walk.</summary>
    /// <param name="rnd">From anywhere in its cycle, so that a crowd does not march in step.</param>
    protected abstract void Run(bool rnd);

    /// <summary>Starts an attack.</summary>
    /// <returns>The index of its clip.</returns>
    protected abstract int GetAttackVariant();

    protected abstract void Idle();

    protected override void OnCreated() => Stats = Object.Get<UnitStats>()!;

    protected override void OnShown()
    {
        EventManager.OnPause += PauseGame;
        EventManager.OnDefeat += Victory;
        if (_blow is not null && Clock.Now >= _hitTime)
            EndAttack();                // it was held when the blow should have landed
        PauseGame(EventManager.IsGamePaused);
    }

    protected override void OnHidden()
    {
        EventManager.OnPause -= PauseGame;
        EventManager.OnDefeat -= Victory;
    }

    protected override void OnFirstFrame()
    {
        Manager = EnemyManager.Instance!;
        Manager.AddEnemyAsActive(this);
        Stats.SetHealth(Stats.MaxHealth);
        _baseMoveSpeed = _walksAtRandomSpeed ? Stats.RandomSpeed : Stats.AverageSpeed;
        CalculateMovementSpeed();
        Run(rnd: true);
    }

    protected override void OnPhysicsStep()
    {
        if (IsAttacking)
            GoOnAttacking();
        if (_gamePaused || IsAttacking || !IsAlive)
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
            WalkForward();
    }

    protected void CalculateMovementSpeed()
    {
        if (Manager is null)
            return;                     // nobody has told it yet how fast it walks
        _moveSpeed = _gamePaused ? 0 : MathF.Max(0, _baseMoveSpeed * MoveSpeedScaler.Multiplier);
        ani?.SetFloat("speed", _moveSpeed / Stats.SpeedCoef);
    }

    protected virtual void MoveToTarget()
    {
        Run(rnd: false);
        StepForward();
    }

    protected virtual void WalkForward()
    {
        StepForward();
        Run(rnd: false);
    }

    /// <summary>Begins to strike at the target.</summary>
    protected virtual void AttackTarget()
    {
        int variant = GetAttackVariant();
        float length = attackAnimations[variant].Length;
        _hitTime = Clock.Now + (length * animationDamagePercents[variant] / 100);
        _attackEnd = Clock.Now + length;
        Vector3 point = CurrentTarget!.ClosestPointTo(Position);
        _blow = new DamageCache(CurrentTarget, point, (point - Position).Normalized());
        IsAttacking = true;
    }

    /// <summary>The blow lands, or the shot leaves.</summary>
    protected virtual void DoAttackDefinedByUnitType(in DamageCache cache)
    {
        if (!IsCurrentTargetValid)
            return;
        float damage = Stats.Damage;
        cache.Target!.Damageable!.TakeDamage(new DamageArgs(damage, cache.ClosestPoint, cache.AttackDirection, 0, false, null));
    }

    private ITarget? FindTarget() => null;

    private void HandleTarget(ITarget target)
    {
        Vector3 position = target.Position;
        float facing = FacingOf(position);
        if (facing <= FacesExactly)
            FacePosition(position, facing);
        if (!IsInAttackRange(target))
        {
            if (FacingOf(position) > moveAngle)
                MoveToTarget();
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

    private void DestroyOffScreen()
    {
        StepForward();
        if (ScreenManager.Instance!.IsOffScreen(Position))
            Destroy();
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
            EndAttack();
    }

    private void EndAttack()
    {
        _blow = null;
        IsAttacking = false;
        _timeToAttack = Clock.Now + Stats.AttackDelay;
    }

    /// <summary>Straight ahead, wherever the target is.</summary>
    private void StepForward() => Transform.Position += Transform.Forward * MathF.Min(_moveSpeed * Clock.Delta, LongestStep);

    private float FacingOf(Vector3 point) => Vector3.Dot(LevelWayTo(point).Normalized(), Transform.Forward);

    private bool IsInAttackRange(ITarget target)
    {
        Vector3 position = Position;
        Vector3 closest = target.ClosestPointTo(position with { Y = target.Position.Y });
        return Vector3.Distance(position, closest) < Stats.AttackRange;
    }

    /// <summary>Slowly towards what is far or nearly faced, fast towards what is near and behind.</summary>
    private void FacePosition(Vector3 point, float facing)
    {
        float range = Stats.AggroRange;
        float distance = MathF.Max(1, MathF.Min(Vector3.Distance(Position, point), range));
        float speed = Math.Clamp(10 - (distance / (range / 10)) - (10 * facing), 2, 10);
        Transform.TurnTowards(LevelWayTo(point), speed * Clock.Delta);
    }

    private Vector3 LevelWayTo(Vector3 point) => (point - Position) with { Y = 0 };
}
