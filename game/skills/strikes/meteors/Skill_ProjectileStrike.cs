/// <summary>Marks a point, and after a delay fires one projectile at it from the sky.</summary>
public class Skill_ProjectileStrike : StrikeSkill
{
    public required Template ProjectilePrefab { get; init; }

    /// <summary>Marker of the target until the launch.</summary>
    public required Template MarkerPrefab { get; init; }

    /// <summary>Plays when the marker appears.</summary>
    public AudioEvent? LaunchSfx { get; init; }

    /// <summary>Seconds between the marker and the launch.</summary>
    public float LaunchDelay { get; init; } = 1.5f;

    public override SkillCastType CastType => SkillCastType.Position;

    protected override bool AutoDeactivate => false;

    protected override void InternalActivate() => StartRoutine(Launch());

    /// <summary>Called for the new projectile before it is fired.</summary>
    protected virtual void InitProjectile(Projectile projectile) { }

    protected virtual void LaunchProjectile()
    {
        Vector3 start = RandomStart();
        SceneObject copy = ProjectilePrefab.Instantiate(start, Quaternion.Identity);
        if (copy.Get<IProjectileTargetSetter>() is { } steering)
            steering.Target = CastingArgs.SpotPosition;
        Projectile projectile = copy.Get<Projectile>()!;
        InitProjectile(projectile);
        projectile.Damage = ScaledDamage;
        projectile.Shoot((CastingArgs.SpotPosition - start).Normalized() * projectile.MoveSpeed);
    }

    private IEnumerator<Wait> Launch()
    {
        SceneObject marker = MarkerPrefab.Instantiate(CastingArgs.SpotPosition, Quaternion.Identity, Object);
        LaunchSfx?.Play();
        yield return Wait.Seconds(LaunchDelay);
        if (marker.Exists())
            marker.Destroy();
        LaunchProjectile();
        Deactivate();
    }
}
