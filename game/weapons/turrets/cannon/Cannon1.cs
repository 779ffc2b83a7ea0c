/// <summary>The plainest turret: one shell straight at its target. Its skill is a ball that bursts at everybody it passes.</summary>
public class Cannon1 : BulletGun
{
    public override void Ability(Vector3 point)
    {
        Vector3 muzzle = firePoints[0].Transform.Position;
        skillProjectile.Instantiate(muzzle, turret.Transform.Rotation).Get<CannonSkillProjectile>()!
            .SetStats(HorizontalDirectionTo(point), skillDamage);
        PlayShotEffects(skillVFX, skillSFX);
    }
}
