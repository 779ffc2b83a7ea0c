/// <summary>The Poison Gun. Its skill is a large drop that leaves a pool.</summary>
public class Poison1 : PoisonGun
{
    /// <summary>Must have a <see cref="PoisonGunProjectile"/>.</summary>
    public required Template skillProjectile { get; init; }

    protected override AimMarker Marker => AimMarker.LineToPoint;

    protected override void Discharge(Vector3 point)
    {
        PlayShotEffects(skillVFX, skillSFX);
        Lob(skillProjectile, point, skillDamage);
        EndSkill();
    }
}
