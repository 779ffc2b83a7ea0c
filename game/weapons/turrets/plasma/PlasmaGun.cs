/// <summary>Fires plasma projectiles. Its skill is a beam across the whole field.</summary>
public abstract class PlasmaGun : BulletGun
{
    public override void Ability(Vector3 point)
    {
        Vector3 muzzle = firePoints[0].Transform.Position;
        IAimedBeam beam = skillProjectile.Instantiate().Get<IAimedBeam>()!;
        beam.SetStats(skillDamage);
        beam.Init(muzzle, muzzle + (HorizontalDirectionTo(point) * Beam.SkillRange));
        PlayShotEffects(skillVFX, skillSFX);
    }

    public override void Tapped() => ReleaseForward();
}
