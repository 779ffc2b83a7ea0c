/// <summary>A turret that sends one bullet from each of its fire points straight at its target. Its skill is aimed along a line.</summary>
public abstract class BulletGun : AimedGun
{
    /// <summary>What its skill fires.</summary>
    public Template skillProjectile { get; set; } = null!;

    public Particles shootVFX { get; set; } = null!;
    public Particles skillVFX { get; set; } = null!;

    protected override AimMarker Marker => AimMarker.FreeLine;

    protected override void Shoot(Vector3 target, Enemy? enemy)
    {
        foreach (SceneObject firePoint in firePoints)
        {
            Vector3 muzzle = firePoint.Transform.Position;
            FireBullet(projectilePrefab!, muzzle, (target - Position.WithY(muzzle.Y)).Normalized(), damage);
        }
        ShowShot(shootVFX, shootSFX);
    }

    /// <summary>Lets go of an aim that is open, at whatever the head faces.</summary>
    protected void ReleaseStraightAhead()
    {
        TargetChanged(turret.Transform.Position + (turret.Transform.Forward * Beam.Reach));
        Released();
    }
}
