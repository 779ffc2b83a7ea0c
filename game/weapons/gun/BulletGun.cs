/// <summary>Turret that fires one bullet from each fire point. Its skill is aimed along a line.</summary>
public abstract class BulletGun : AimedGun
{
    /// <summary>Projectile of the skill.</summary>
    public Template skillProjectile { get; set; } = null!;

    public Particles shootVFX { get; set; } = null!;
    public Particles skillVFX { get; set; } = null!;

    protected override AimMarker Marker => AimMarker.InfiniteLine;

    protected override void Shoot(Vector3 target, Enemy? enemy)
    {
        foreach (SceneObject firePoint in firePoints)
        {
            Vector3 muzzle = firePoint.Transform.Position;
            FireBullet(projectilePrefab!, muzzle, (target - Position.WithY(muzzle.Y)).Normalized(), damage);
        }
        PlayShotEffects(shootVFX, shootSFX);
    }

    /// <summary>Ends aiming and fires the skill in the current direction.</summary>
    protected void ReleaseForward()
    {
        TargetChanged(turret.Transform.Position + (turret.Transform.Forward * Beam.SkillRange));
        Released();
    }
}
