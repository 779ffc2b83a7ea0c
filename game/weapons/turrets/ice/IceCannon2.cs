/// <summary>The Splinter Cannon: every shot is a fan of splinters, and its skill a wider and denser one.</summary>
public sealed class IceCannon2 : IceCannon
{
    /// <param name="BulletsCountInBurst">Splinters in the fan.</param>
    /// <param name="BurstSpreadDegreesRange">From its middle to either edge.</param>
    /// <param name="BurstAngleRandomSpread">Degrees that each strays, to the left or to the right.</param>
    /// <param name="BurstIndividualMoveSpeedScaler">Multiplies the speed of each.</param>
    public sealed record BurstSettings(int BulletsCountInBurst, float BurstSpreadDegreesRange, RangedFloat BurstAngleRandomSpread, RangedFloat BurstIndividualMoveSpeedScaler);

    public required BurstSettings BaseBurst { get; init; }
    public required BurstSettings SkillBurst { get; init; }

    public float ConeLength { get; init; } = 300;

    protected override AimMarker Marker => AimMarker.Cone(ConeLength, 2 * SkillBurst.BurstSpreadDegreesRange);

    protected override void Fire(Vector3 target, Enemy? enemy)
    {
        (int count, float range, RangedFloat stray, RangedFloat pace) = IsSkillShot ? SkillBurst : BaseBurst;
        Vector3 origin = Position.WithY(Muzzle.Y);
        for (int i = 0; i < count; i++)
        {
            float angle = float.Lerp(-range, range, (float)i / count) + (stray.Random * Orvane.Utils.Math.RandomSign);
            SpawnAndShotProjectile(origin + Vector3.Transform(target - origin, Rotations.FromAngles(0, angle, 0)), enemy, pace.Random);
        }
    }
}
