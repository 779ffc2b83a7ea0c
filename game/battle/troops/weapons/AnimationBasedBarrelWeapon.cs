/// <summary>Weapon on a body part that rotates to the target before each attack.</summary>
public abstract class AnimationBasedBarrelWeapon : WeaponBase
{
    private static readonly RangedFloat s_aimTime = (0.1f, 0.5f);

    public Animator Animator { get; set; } = null!;

    /// <summary>Part that rotates to the target. The muzzle is its child.</summary>
    public Transform Body { get; set; } = null!;

    /// <summary>Animator parameter that is true while the weapon aims and attacks.</summary>
    public string AimBool { get; init; } = "aim_mode";

    public bool RotateToTarget { get; init; } = true;

    /// <summary>Rotation limits of the body part, relative to its parent's forward direction.</summary>
    public AnglesRange AngleLimits { get; set; }

    private IEnumerable<Wait>? _actualAttack;
    private bool _isLooking;

    public override Vector3 Forward => AngleLimits.Horizontal.IsEnabled && Body.Object.Parent is { } carrier ? carrier.Transform.Forward : Body.Forward;

    public override AngleRange VisionRange => AngleLimits.Horizontal.IsEnabled ? AngleLimits.Horizontal.Value : base.VisionRange;

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (_isLooking && RotateToTarget && AsAttacker.IsCurrentTargetValid)
            FacePosition(CurrentTarget!.Position);
    }

    protected override void ProcessIdle()
    {
        if (RotateToTarget)
            FacePosition(Position + Forward);
        Animator.SetBool(AimBool, false);
    }

    /// <summary>Attacks the current target, which may change during the attack.</summary>
    protected override IEnumerable<Wait> Attack()
    {
        Animator.SetBool(AimBool, true);
        yield return Wait.Seconds(s_aimTime.Random);
        if (!IsEnabled || !AsAttacker.IsCurrentTargetValid)
            yield break;
        while (RotateToTarget && AsAttacker.IsCurrentTargetValid && !ItLooksAtPosition(CurrentTarget!.Position))
        {
            FacePosition(CurrentTarget.Position);
            yield return Wait.NextFrame;
        }
        _isLooking = true;
        foreach (Wait wait in _actualAttack ??= ActualAttack())
            yield return wait;
        _isLooking = false;
    }

    /// <summary>Steps of the attack after aiming.</summary>
    protected abstract IEnumerable<Wait> ActualAttack();

    protected override bool ItLooksAtPosition(Vector3 point) => AsAttacker.ItLooksAtPosition(Body, point);

    protected override void FacePosition(Vector3 point) => AsAttacker.FacePosition(Body, point, AttackRange, AngleLimits);
}
