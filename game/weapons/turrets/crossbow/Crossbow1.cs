/// <summary>The basic crossbow, which fires single strong bolts. Its skill is a larger bolt that pierces all enemies on its line.</summary>
public sealed class Crossbow1 : BulletGun
{
    public override void Ability(Vector3 point)
    {
        FireBullet(skillProjectile, firePoints[0].Transform.Position, HorizontalDirectionTo(point), skillDamage);
        PlayShotEffects(skillVFX, skillSFX);
    }
}
