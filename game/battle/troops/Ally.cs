/// <summary>Troop of the player. Attacks enemies in range, and otherwise walks to its position in the squad.</summary>
public abstract class Ally : Component, ITarget, ITargetFinderParent, IAttacker, IDefaultItemUpgradesProvider, ISetUpUpgrades
{
    private const string HealthName = "Health", MovingParameter = "running", SpeedParameter = "speed";
    private const float DefaultHealth = 50;
    private const float ArrivalDistance = 0.2f, FacingRange = 10, PushPerPower = 10;
    private const float SideStepSpeed = 3.5f;
    private const float MaxShift = 1;                    // of the target position, until a troop that has made room walks there again
    private const float DirectWalkDistance = 3;          // at shorter distances the troop does not avoid others

    // Set by the template.

    public Damageable_Health Health { get; set; } = null!;

    /// <summary>At least one weapon.</summary>
    public WeaponBase[] Weapons { get; set; } = [];

    public ITargetFinder TargetFinder { get; set; } = null!;
    public Animator ani { get; set; } = null!;

    /// <summary>Collider while alive.</summary>
    public Collider thisCol { get; set; } = null!;

    public RigModel mesh { get; set; } = null!;

    /// <summary>Ragdoll, inactive while the troop is alive.</summary>
    public SceneObject? armature { get; set; }

    /// <summary>Ragdoll body that the lethal hit pushes.</summary>
    public Body? middleSpine { get; set; }

    public Appearance deadColorMat { get; set; } = Appearance.Plain;

    /// <summary>Shown while the troop is selected.</summary>
    public Visual? Outline { get; set; }

    public AudioEvent? DeathSound { get; set; }

    /// <summary>Seconds from death until the body is destroyed.</summary>
    public float destroyTime { get; init; } = 3;

    /// <summary>Speed in units per second that matches the walk animation at normal playback speed.</summary>
    public float AnimationMoveSpeed { get; set; } = 10;

    /// <summary>Radius that other troops keep free.</summary>
    public float Radius { get; set; } = 1;

    private bool _ragdoll;
    private Vector3? _madeRoomAt;                       // target position at which the troop has made room for others since it arrived there

    /// <summary>Speed in units per second.</summary>
    public float MoveSpeed { get; set; } = 10;

    /// <summary>Position to walk to while there is no target.</summary>
    public Vector3 TargetPosition { get; set; }

    public ITarget? CurrentTarget { get; set; }

    /// <summary>Squad of the troop. Null outside a squad.</summary>
    public AlliesGroup? Group { get; set; }

    public ActivationStack Selection { get; } = new();

    /// <summary>Largest range of the troop's weapons. Setting it changes all of them.</summary>
    public float AttackRange
    {
        get
        {
            float range = 0;
            foreach (WeaponBase weapon in Weapons)
                range = MathF.Max(range, weapon.AttackRange);
            return range;
        }
        set => Weapons.ForEach(weapon => weapon.AttackRange = value);
    }

    /// <summary>Damage per hit of all its weapons.</summary>
    public float Damage { set => Weapons.ForEach(weapon => weapon.Damage = value); }

    public bool IsMoving
    {
        get => ani.GetBool(MovingParameter);
        set => ani.SetBool(MovingParameter, value);
    }

    public bool IsAlive => Health.IsAlive;
    public IAttacker AsAttacker => this;
    public ITarget AsTarget => this;
    public IDamageable_Health Damageable => Health;
    public Collider Body => thisCol;
    public Vector3 Position => Transform.Position;
    public Vector3 Forward => Transform.Forward;
    public AngleRange VisionRange => new(360, 0);
    public IReadOnlyDictionary<string, DefaultItemUpgradeValue> DefaultPropertiesUpgrades => InternalDefaultUpgrades;

    Transform IAttacker.transform => Transform;

    protected virtual IReadOnlyDictionary<string, DefaultItemUpgradeValue> InternalDefaultUpgrades =>
        new Dictionary<string, DefaultItemUpgradeValue> { [HealthName] = DefaultHealth };

    public virtual void SetUpUpgrades(IReadOnlyDictionary<string, ComputedItemUpgradeValue> upgrades)
    {
        if (!upgrades.TryGetValue(HealthName, out ComputedItemUpgradeValue health))
            return;
        Health.SetRawMaxHealth(health.UpgradeValue.Value);
        Health.Restore();
    }

    public void Kill() => Health.Kill();

    public ITarget? FindTarget() => TargetFinder.FindTarget(this);

    public virtual void EnableRagdoll() => SetRagdoll(true);

    public virtual void DisableRagdoll() => SetRagdoll(false);

    public virtual bool DestinationReached(Vector3 point) => Vector3.Distance(Position, point) < ArrivalDistance;

    protected override void OnCreated()
    {
        Selection.StateChanged += ShowOutline;
        ShowOutline(Selection.IsActive);
        Health.Killed += Die;
        AllyManager.Instance?.AddAllyAsActive(this);
    }

    protected override void OnUpdate()
    {
        if (!IsAlive)
            return;
        (float min, float max) = (float.MaxValue, 0);
        bool isHeld = false;
        foreach (WeaponBase weapon in Weapons)
        {
            (min, max) = (MathF.Min(min, weapon.AttackRange), MathF.Max(max, weapon.AttackRange));
            isHeld |= weapon.BlocksMovement;
        }
        if (!AsAttacker.IsCurrentTargetValid || AsAttacker.IsInRange(CurrentTarget!, max))
            CurrentTarget = FindTarget();
        if (isHeld)
            IsMoving = false;
        else if (AsAttacker.IsCurrentTargetValid)
            Approach(CurrentTarget!, min);
        else
            WalkTo(TargetPosition, DestinationReached(TargetPosition) || (_madeRoomAt is { } place && Vector3.Distance(TargetPosition, place) < MaxShift));
        if (!IsMoving)
            MakeRoom();
    }

    /// <summary>Removes the troop from the battle at once, and destroys its object after a delay.</summary>
    protected virtual IEnumerator<Wait> RemoveObject(float timeToWait)
    {
        mesh.Appearance = deadColorMat;
        AllyManager.Instance?.RemoveActiveAlly(this);
        yield return Wait.Seconds(timeToWait);
        Object.Destroy();
    }

    protected override void OnRemoved() => AllyManager.Instance?.RemoveActiveAlly(this);

    private void Approach(ITarget target, float range)
    {
        AsAttacker.FacePosition(Transform, AsAttacker.FindPointToFace(target), range, default);
        IsMoving = !AsAttacker.IsInRange(target, range);
        if (IsMoving)
            StepTowards(target.Position);
    }

    private void WalkTo(Vector3 point, bool isThere)
    {
        IsMoving = !isThere;
        if (isThere)
            return;
        AsAttacker.FacePosition(Transform, point, FacingRange, default);
        StepTowards(point);
    }

    private void StepTowards(Vector3 point)
    {
        _madeRoomAt = null;
        ani.SetFloat(SpeedParameter, MoveSpeed / AnimationMoveSpeed);
        Vector3 way = point - Position, direction = way.Normalized();
        float step = MoveSpeed * Clock.Delta;
        if (way.Length() > DirectWalkDistance)
            direction = (direction + AllyManager.Instance!.GetEvasion(this, direction)).Normalized();
        Transform.Position = way.Length() <= step ? point : Position + (direction * step);
    }

    /// <summary>Moves a standing troop out of others. It then counts as arrived, or it would walk back into them.</summary>
    private void MakeRoom()
    {
        Vector3 step = AllyManager.Instance!.GetEvasion(this, Forward) * (SideStepSpeed * Clock.Delta);
        if (step == default)
            return;
        Vector3 position = Position + step;
        if (AsAttacker.IsCurrentTargetValid)
        {
            // Around the target, so that it stays in range.
            Vector3 target = CurrentTarget!.Position;
            position = target + ((position - target).Normalized() * Vector3.Distance(Position, target));
        }
        if (DestinationReached(TargetPosition))
            _madeRoomAt = TargetPosition;
        Transform.Position = ScreenManager.Instance!.KeepOnScreen(position);
    }

    private void Die(DamageableKilledEventArgs args)
    {
        EnableRagdoll();
        if (args.DamageArgs is { } hit)
        {
            Vector3 origin = hit.HitPoint with { Y = hit.IsExplosionDamage ? GroundPlane.Height : Position.Y };
            middleSpine?.Push((Position - origin).Normalized() * (hit.Power * PushPerPower));
        }
        DeathSound?.PlayAt(Transform.Position);
        StartRoutine(RemoveObject(destroyTime));
        Weapons.ForEach(weapon => weapon.Kill());
    }

    private void SetRagdoll(bool isOn)
    {
        if (_ragdoll == isOn)
            return;
        _ragdoll = isOn;
        ani.IsEnabled = !isOn;
        thisCol.IsEnabled = !isOn;
        armature?.SetActive(isOn);
    }

    private void ShowOutline(bool isOn) => Outline?.IsEnabled = isOn;
}
