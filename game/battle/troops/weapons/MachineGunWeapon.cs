using Orvane.Duskmere.Gameplay;

/// <summary>Fires bursts of projectiles.</summary>
public class MachineGunWeapon : AnimationBasedBarrelWeapon
{
    private const float TouchingDistance = 2, MinAimHeight = 12;

    /// <summary>Template with a <see cref="Projectile"/>.</summary>
    public required Template Projectile { get; init; }

    /// <summary>The muzzle, where projectiles start.</summary>
    public SceneObject ShootPoint { get; set; } = null!;

    /// <summary>Max deviation to either side, in degrees.</summary>
    public float maxSpread { get; init; }

    /// <summary>True: aims ahead of moving enemies.</summary>
    public bool PredictPosition { get; init; }

    public RangedFloat ShotsCountInBurst { get; init; } = (3, 5);

    /// <summary>Seconds between two shots of a burst.</summary>
    public float BurstRate { get; init; } = 0.1f;

    public RangedFloat BulletsPerShot { get; init; } = 1;
    public bool StopBurstWhenTargetLost { get; init; }
    public ShotTriggerType ShotTriggerType { get; init; }
    public AttackAnimationTransirion AttackAnimationTransirion { get; init; } = AttackAnimationTransirion.AttackCrossFade;
    public string ShootTrigger { get; init; } = "shoot";
    public string AttackStateName { get; init; } = "attack";

    /// <summary>Seconds of blending into the attack animation.</summary>
    public float CrossFadeDuration { get; init; } = 0.1f;

    public FxType FxType { get; init; } = FxType.PerShot;

    /// <summary>Effect at the muzzle.</summary>
    public Particles? ShotVfx { get; set; }

    public AudioEvent? ShotSfx { get; set; }

    /// <summary>Last point that the weapon aimed at.</summary>
    public Vector3 LastTarget { get; set; }

    public string CurrentAttackStateName { get; set; } = "";

    protected override IEnumerable<Wait> ActualAttack() => Burst();

    protected IEnumerable<Wait> Burst()
    {
        if (!AsAttacker.IsCurrentTargetValid)
            yield break;
        BeginBurst();
        int count = (int)MathF.Round(ShotsCountInBurst.Random);
        if (ShotTriggerType == ShotTriggerType.PerBurst)
            PlayAttackAnimation();
        if (FxType != FxType.PerShot)
            ShotVfx?.Play();
        for (int shot = 0; shot < count && (!StopBurstWhenTargetLost || AsAttacker.IsCurrentTargetValid); shot++)
        {
            Shoot();
            yield return Wait.Seconds(BurstRate);
        }
        if (FxType == FxType.Continuous)
            ShotVfx?.Stop();
    }

    protected virtual void BeginBurst() => CurrentAttackStateName = FirstAttackStateName;

    protected virtual void Shoot()
    {
        if (ShotTriggerType == ShotTriggerType.PerShot)
            PlayAttackAnimation();
        if (FxType == FxType.PerShot)
            ShotVfx?.Play();
        ShotSfx?.PlayAt(Transform.Position);
        Fire(from: Aim());
    }

    protected override void Dispose()
    {
        base.Dispose();
        ShotVfx?.Stop();
    }

    private string FirstAttackStateName => field ??= $"{AttackStateName}-1";

    private void PlayAttackAnimation()
    {
        if (AttackAnimationTransirion == AttackAnimationTransirion.AttackCrossFade)
            Animator.CrossFade(CurrentAttackStateName, CrossFadeDuration);
        else if (AttackAnimationTransirion == AttackAnimationTransirion.ShotTrigger)
            Animator.SetTrigger(ShootTrigger);
    }

    /// <summary>Aims at a random point of the target. Keeps the last point if there is no target.</summary>
    /// <returns>Start position of the bullets: the muzzle, or the middle of the troop if the muzzle may be beyond the target.</returns>
    private Vector3 Aim()
    {
        Vector3 start = ShootPoint.Transform.Position, point = LastTarget;
        if (AsAttacker.IsCurrentTargetValid)
        {
            Bounds bounds = CurrentTarget!.Bounds;
            if (Vector3.DistanceSquared(start, Vector3.Clamp(start, bounds.Min, bounds.Max)) > TouchingDistance * TouchingDistance)
            {
                point = bounds.RandomInside();
                if (PredictPosition && CurrentTarget is Enemy enemy)
                    point += global::Projectile.GetPrediction(start, point, enemy);
            }
            else
            {
                point = CurrentTarget.Position with { Y = start.Y };
                start = Body.Position with { Y = start.Y };
            }
        }
        LastTarget = point with { Y = MathF.Max(point.Y, MinAimHeight) };
        return start;
    }

    private void Fire(Vector3 from)
    {
        Transform muzzle = ShootPoint.Transform;
        bool isAimed = AsAttacker.IsCurrentTargetValid && ItLooksAtPosition(CurrentTarget!.Position);
        Vector3 direction = isAimed ? (LastTarget - from).Normalized() : muzzle.Forward;
        float bullets = BulletsPerShot.Random;
        for (int i = 0; i < bullets; i++)
        {
            Quaternion spread = Rotations.FromAngles(0, Game.Current.Random.Range(-maxSpread, maxSpread), 0);
            Projectile projectile = ProjectileFactory.Instance.GetProjectile(Projectile, from, muzzle.Rotation);
            projectile.Object.Get<IProjectileTargetSetter>()?.Target = LastTarget;
            projectile.Damage = Damage;
            projectile.Shoot(Vector3.Transform(direction, spread) * projectile.MoveSpeed);
        }
    }
}
