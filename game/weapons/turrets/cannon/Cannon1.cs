/// <summary>The plainest turret: one shell straight at its target. Its skill is a ball that bursts at everybody it passes.</summary>
public class Cannon1 : AimedGun
{
    public Template skillProjectile { get; set; } = null!;
    public Particles shootVFX { get; set; } = null!;
    public Particles skillVFX { get; set; } = null!;
    public Particles smokeVFX { get; set; } = null!;
    public AudioEvent shootSFX { get; set; } = null!;
    public AudioEvent skillSFX { get; set; } = null!;

    protected override AimMarker Marker => AimMarker.FreeLine;

    public override void Ability(Vector3 point)
    {
        Vector3 muzzle = firePoints[0].Transform.Position;
        skillProjectile.Instantiate(muzzle, turret.Transform.Rotation).Get<CannonSkillProjectile>()!
            .SetStats(turret.Transform.Forward, skillDamage);
        ShowShot(skillVFX, skillSFX);
    }

    protected override void Shoot(Vector3 target, Enemy? enemy)
    {
        Vector3 muzzle = firePoints[0].Transform.Position;
        FireBullet(projectilePrefab!, muzzle, (target - Position.WithY(muzzle.Y)).Normalized(), damage);
        ShowShot(shootVFX, shootSFX);
    }

    protected void ShowShot(Particles flash, AudioEvent sound)
    {
        ani?.Fire();
        flash.Play();
        smokeVFX.Play();
        sound.Play();
    }
}
