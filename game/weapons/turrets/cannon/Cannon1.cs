/// <summary>The basic cannon, which fires single shells. Its skill is a ball that explodes at each enemy it passes.</summary>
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
