/// <summary>The Barbed Crossbow, whose bolts slow enemies. Its skill is a fan of bolts that stick and explode.</summary>
public sealed class Crossbow2 : BulletGun
{
    private const int DegreesApart = 2;
    private const float BoltDelay = 0.02f;

    /// <summary>Full angle of the fan in degrees.</summary>
    public required int coneWidth { get; init; }

    /// <summary>Length of the marker. The bolts fly farther.</summary>
    public required int coneLength { get; init; }

    /// <summary>Seconds of preparation before the first bolt.</summary>
    public float skillShootDelay { get; init; } = 0.3f;

    protected override AimMarker Marker => AimMarker.Cone(coneLength, coneWidth);
    protected override bool EndsAfterShot => false;

    public override void Ability(Vector3 point) => StartRoutine(FanOfArrows(HorizontalDirectionTo(point)));

    private IEnumerator<Wait> FanOfArrows(Vector3 middle)
    {
        skillVFX.Play();
        ani?.WindUp(skillShootDelay);
        yield return Wait.Seconds(skillShootDelay);
        double next = Clock.Now;            // added up, because each single wait would be rounded up to whole frames
        for (int angle = -coneWidth / 2; angle <= coneWidth / 2; angle += DegreesApart)
        {
            FireBullet(skillProjectile, firePoints[0].Transform.Position, Vector3.Transform(middle, Rotations.FromAngles(0, angle, 0)), skillDamage);
            PlayShotEffects(null, skillSFX);
            next += BoltDelay;
            while (!Clock.HasReached(next))
                yield return Wait.NextFrame;
        }
        skillVFX.Stop();
        EndSkill();
    }
}
