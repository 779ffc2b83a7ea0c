/// <summary>Base class of all enemies: finds a target, walks into attack range, and attacks until the target or the enemy is dead.</summary>
/// <remarks>Subclasses choose the animations and may override the attack.</remarks>
public abstract partial class Enemy : Component, ITarget, IDotCompatibleProvider<IFreezable>
{
    private const float ExactFacing = 0.9999f;       // cosine
    private const float MaxStep = 1;
    private const float AlwaysTargetsFromX = 20;      // beyond this x, enemies find targets at any distance

    private static readonly int s_pause = TextHash.Of("pause");

    private bool _walksAtRandomSpeed;
    private float _baseMoveSpeed;
    private float _moveSpeed;
    private float _approachSide;        // from -1 to 1
    private bool _firstTargetSpotted;
    private bool _won;                  // the player has lost: walks off the screen
    private bool _gamePaused;

    private bool _attacking;            // blocks walking and targeting
    private double _nextAttackTime;
    private double _hitTime, _attackEnd;
    private DamageCache? _pendingHit;   // null after the hit of the current attack

    protected Enemy()
    {
        AnimatorSpeedScaler.ValuesChanged += speed => ani?.Speed = speed.Multiplier;
        MoveSpeedScaler.ValuesChanged += _ => CalculateMovementSpeed();
        BehaviourDisabler.StateChanged += isOn => IsEnabled = !isOn;
    }

    /// <summary>Target of an attack, captured when the attack starts.</summary>
    public readonly record struct DamageCache(ITarget? Target, Vector3 ClosestPoint, Vector3 AttackDirection);

    // Set by the template.

    public Animator? ani { get; set; }

    /// <summary>Main visual. <see cref="meshParts"/> holds the others, without this one.</summary>
    public Visual? mesh { get; set; }

    public Visual[] meshParts { get; set; } = [];

    /// <summary>Collider while alive.</summary>
    public CapsuleCollider thisCol { get; set; } = null!;

    /// <summary>One clip per attack variant.</summary>
    public AnimationClip[] attackAnimations { get; set; } = [];

    /// <summary>Moment of the hit in each attack clip, in percent of its length.</summary>
    public float[] animationDamagePercents { get; set; } = [];

    /// <summary>Walks only while the cosine of the angle to the target is above this.</summary>
    public float moveAngle { get; init; } = 0.85f;

    /// <summary>Radius of the collider in world units.</summary>
    public float Radius => thisCol.Radius * Transform.Scale.X;

    public UnitStats Stats { get; private set; } = null!;
    public StatusEffects Effects { get; private set; } = null!;
    public ITarget? CurrentTarget { get; set; }
    public bool IsCurrentTargetValid => IsTargetValid(CurrentTarget);

    /// <summary>Multiplies the animation speed.</summary>
    public ExtraValuesCollection AnimatorSpeedScaler { get; } = new();

    public ExtraValuesCollection MoveSpeedScaler { get; } = new();

    /// <summary>While active, the enemy neither walks nor attacks.</summary>
    public ActivationStack BehaviourDisabler { get; } = new();

    public Vector3 Position => Transform.Position;
    public IDamageable_Health Damageable => this;
    public Collider Body => thisCol;
    public bool IsValid => IsAlive;

    public IFreezable Dot => Effects.Freezable;
    public MaterialsStack MaterialsStack => Effects.MaterialsStack;

    /// <summary>True: a shock sets the animator's speed directly. After it the animation plays, even while frozen.</summary>
    public virtual bool ShockOverridesAnimatorSpeed => false;

    protected static EnemyManager Manager => EnemyManager.Instance!;

    /// <summary>True if the command centre is behind this enemy. Without a target it walks straight on, and other large enemies can push it so far aside that it finds none.</summary>
    private bool HasPassedBase => MainBuilding.Instance is { } main && Vector3.Dot(HorizontalOffsetTo(main.Position), Transform.Forward) < 0;

    /// <summary>Alive, and neither paused, attacking nor walking off.</summary>
    protected bool CanAct => !_gamePaused && !_attacking && !_won && IsAlive;

    public static bool IsTargetValid(ITarget? target) => target is { IsValid: true };

    public Vector3 ClosestPointTo(Vector3 position) => thisCol.ClosestPoint(position);

    public float DistanceTo(Vector3 point) => Vector3.Distance(point, ClosestPointTo(point));

    public bool IsBurning() => Effects.IsBurning;
    public void Burn(float duration, float dps) => Effects.Burn(duration, dps);
    public void Poison(float duration, float dps) => Effects.Poison(duration, dps);
    public void TakePoisonDamage(float damage, Vector3 hitPos, float power, bool explosion) => Effects.TakePoisonDamage(damage, hitPos, power, explosion);
    public void Shock(float duration) => Effects.Shock(duration);

    /// <summary>Chooses between random and average speed. Call before the first frame.</summary>
    /// <param name="random">False: the average speed of this kind.</param>
    public void SetSpeedType(bool random) => _walksAtRandomSpeed = random;

    public void PauseGame(bool pause)
    {
        _gamePaused = pause;
        AnimatorSpeedScaler[s_pause] = pause ? 0 : 1;
        CalculateMovementSpeed();
    }

    /// <summary>Walks off the screen, because the player has lost.</summary>
    public void Victory()
    {
        _won = true;
        Run(rnd: false);
    }

    /// <summary>Stops walking. No enemy has a dance animation.</summary>
    public void Dance() => Idle();

    /// <summary>Turns towards a point: faster the nearer it is and the larger the angle.</summary>
    public void FacePosition(Vector3 point)
    {
        float speed = IAttackerExtensions.TurnSpeed(Vector3.Distance(Position, point), Stats.AggroRange, FacingDot(point));
        Transform.TurnTowards(HorizontalOffsetTo(point), speed * Clock.Delta);
    }

    /// <summary>Plays the walk animation.</summary>
    /// <param name="rnd">True: starts at a random time of the clip, so that a crowd does not march in step.</param>
    protected abstract void Run(bool rnd);

    /// <summary>Chooses an attack variant and plays its animation.</summary>
    /// <returns>Index into <see cref="attackAnimations"/>.</returns>
    protected abstract int GetAttackVariant();

    protected abstract void Idle();

    protected override void OnCreated()
    {
        (Stats, Effects) = (Object.Get<UnitStats>()!, Object.Get<StatusEffects>()!);
        EventManager.OnDefeat += Victory;           // also while a status effect disables this component
        UntilRemoved(() => EventManager.OnDefeat -= Victory);
    }

    protected override void OnShown()
    {
        EventManager.OnPause += PauseGame;
        double end = _pendingHit is null ? _attackEnd : _hitTime;       // an enemy that is disabled at the time of the hit loses the attack
        if (_attacking && Clock.HasReached(end))
            EndAttack(end);
        PauseGame(EventManager.IsGamePaused);
    }

    protected override void OnHidden()
    {
        EventManager.OnPause -= PauseGame;
    }

    protected override void OnFirstFrame()
    {
        if (!IsAlive)
            return;                     // killed before its first frame
        Manager.AddEnemyAsActive(this);
        Stats.SetHealth(Stats.MaxHealth);
        _approachSide = Stats.isBoss ? 0 : Game.Current.Random.Range(-1f, 1f);
        _baseMoveSpeed = _walksAtRandomSpeed ? Stats.RandomSpeed : Stats.AverageSpeed;
        CalculateMovementSpeed();
        Run(rnd: true);
    }

    protected override void OnPhysicsStep()
    {
        if (_attacking)
            ContinueAttack();
        if (_gamePaused || _attacking || !IsAlive)
            return;
        if (_won)
        {
            DestroyOffScreen();
            return;
        }

        bool hasTarget = IsCurrentTargetValid;
        // An enemy that has followed a target off the screen, or has walked past the base, comes back, because the battle waits for it.
        if (!hasTarget && (_firstTargetSpotted || HasPassedBase || ScreenManager.Instance!.IsOnScreen(Position)))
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

    /// <summary>Moves forward by one step, whatever the target's position.</summary>
    protected virtual void WalkForward() => Transform.Position += Transform.Forward * MathF.Min(_moveSpeed * Clock.Delta, MaxStep);

    /// <summary>Starts an attack on the current target.</summary>
    protected virtual void AttackTarget()
    {
        int variant = GetAttackVariant();
        float length = attackAnimations[variant].Length;
        _hitTime = Clock.Now + (length * animationDamagePercents[variant] / 100);
        _attackEnd = Clock.Now + length;
        Vector3 point = CurrentTarget!.ClosestPointTo(Position);
        _pendingHit = new DamageCache(CurrentTarget, point, (point - Position).Normalized());
        _attacking = true;
    }

    /// <summary>Deals the damage of an attack, or fires its projectile.</summary>
    protected virtual void DoAttackDefinedByUnitType(in DamageCache cache)
    {
        if (IsCurrentTargetValid)
            cache.Target!.Damageable!.TakeDamage(new DamageArgs(Effects.IsPoisoned ? Stats.Damage / 2 : Stats.Damage, cache.ClosestPoint, cache.AttackDirection, 0, false, null));
    }

    private void Walk()
    {
        Run(rnd: false);
        WalkForward();
    }

    private void CalculateMovementSpeed()
    {
        _moveSpeed = _gamePaused ? 0 : MathF.Max(0, _baseMoveSpeed * MoveSpeedScaler.Multiplier);
        ani?.SetFloat("speed", _moveSpeed / Stats.SpeedCoef);
    }

    /// <summary>Returns the closest troop in range, else the closest structure. Null until the enemy is near enough to the base.</summary>
    private ITarget? FindTarget()
    {
        Vector3 position = Position;
        AllyManager allies = AllyManager.Instance!;
        if (allies.ClosestAlly(position, Stats.AggroRange) is { } ally)
            return ally;
        Structure? structure = StructureManager.Instance!.ClosestStructure(position, mainLast: true);
        if (structure is not null && Vector3.Distance(structure.Position, position) <= Stats.AggroRange)
            return structure;
        return position.X > AlwaysTargetsFromX || _firstTargetSpotted || HasPassedBase ? allies.ClosestAlly(position, float.MaxValue) ?? structure : null;
    }

    private void HandleTarget(ITarget target)
    {
        bool isInRange = IsInAttackRange(target) && !IsInside(target) && !MustComeCloser(target);
        Vector3 position = isInRange ? target.Position : NextPointTo(target);
        float facing = FacingDot(position);
        if (facing <= ExactFacing)
        {
            FacePosition(position);
            facing = FacingDot(position);
        }
        if (!isInRange)
        {
            if (facing > moveAngle)
                Walk();
        }
        else if (Clock.HasReached(_nextAttackTime))
        {
            AttackTarget();
        }
        else
        {
            Idle();
        }
    }

    /// <summary>Walks on, and is destroyed when off screen.</summary>
    private void DestroyOffScreen()
    {
        WalkForward();
        if (!ScreenManager.Instance!.IsOffScreen(Position))
            return;
        StartRoutine(RemoveObject(0));
        Object.Destroy();
    }

    private void ContinueAttack()
    {
        if (_pendingHit is { } pendingHit && Clock.HasReached(_hitTime))
        {
            _pendingHit = null;
            if (IsAlive)
                DoAttackDefinedByUnitType(pendingHit with { Target = CurrentTarget });
        }
        if (Clock.HasReached(_attackEnd))
            EndAttack(Clock.Now);
    }

    private void EndAttack(double time)
    {
        _pendingHit = null;
        _attacking = false;
        _nextAttackTime = time + Stats.AttackDelay;
    }

    private bool IsInAttackRange(ITarget target)
    {
        Vector3 position = Position;
        Vector3 closest = target.ClosestPointTo(position with { Y = target.Position.Y });
        return Vector3.DistanceSquared(position, closest) < Stats.AttackRange * Stats.AttackRange;
    }

    /// <summary>Returns the point to walk to: around the command centre, and beside the middle of a building, so that a crowd attacks it from a wide front.</summary>
    private Vector3 NextPointTo(ITarget target)
    {
        Vector3 from = Position, to = target.Position;
        if (IsInside(target))
            return from - HorizontalOffsetTo(to);
        if (target is Structure building)
            to += Vector3.Cross(HorizontalOffsetTo(to).Normalized(), Vector3.UnitY) * (_approachSide * (building.StructureRadius() + (Stats.AttackRange / 2)));
        return MainBuilding.Instance is { } main && main != target ? BaseDetour.NextPoint(from, to, main.Position, main.StructureRadius() + Stats.AttackRange) : to;
    }

    /// <summary>Whether this enemy is inside a building, where a fight with troops may have led it. It must come out, because nobody sees it there.</summary>
    private bool IsInside(ITarget target) => target is Structure building && Vector3.Distance(Position, building.Position) < building.StructureRadius();

    /// <summary>Whether this enemy is off screen, where nothing can hurt it, while its target is not.</summary>
    private bool MustComeCloser(ITarget target) =>
        ScreenManager.Instance is { } screen && !screen.IsOnScreen(Position) && screen.IsOnScreen(target.Position);

    /// <summary>Cosine of the horizontal angle between the forward direction and a point.</summary>
    private float FacingDot(Vector3 point) => Vector3.Dot(HorizontalOffsetTo(point).Normalized(), Transform.Forward);

    private Vector3 HorizontalOffsetTo(Vector3 point) => (point - Position) with { Y = 0 };
}
