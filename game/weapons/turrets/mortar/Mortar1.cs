/// <summary>The basic mortar, which fires at the predicted position of its target. The shell of its skill splits above the target point.</summary>
public class Mortar1 : AimedGun
{
    public required Template skillProjectile { get; init; }
    public Particles shootVFX { get; set; } = null!;
    public Particles skillVFX { get; set; } = null!;

    protected override AimMarker Marker => AimMarker.LineToPoint;

    /// <summary>Index of the tube that fires next.</summary>
    protected virtual int Tube => 0;

    public override void Ability(Vector3 point)
    {
        Load<MortarSkillProjectile>(skillProjectile).SetStats(point, skillDamage);
        PlayShotEffects(skillVFX, skillSFX, Tube);
    }

    protected override void Shoot(Vector3 target, Enemy? enemy)
    {
        Load<Fireball>(projectilePrefab!).Init(enemy, damage, target);
        PlayShotEffects(shootVFX, shootSFX, Tube);
    }

    /// <summary>Creates a projectile at the muzzle. The caller has to fire it.</summary>
    protected T Load<T>(Template shot) where T : Component => shot.Instantiate(firePoints[Tube].Transform.Position, turret.Transform.Rotation).Get<T>()!;
}
