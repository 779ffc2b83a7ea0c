/// <summary>One strong bolt at a time. Its skill is a greater one that goes through everybody in its line.</summary>
public sealed class Crossbow1 : BulletGun
{
    public override void Ability(Vector3 point)
    {
        FireBullet(skillProjectile, firePoints[0].Transform.Position, HorizontalDirectionTo(point), skillDamage);
        PlayShotEffects(skillVFX, skillSFX);
    }
}
