/// <summary>The Splinter Cannon, whose shots are fans of splinters. Its skill is a wider and denser fan.</summary>
public sealed class IceCannon2 : IceCannon
{
    /// <summary>Parameters of a fan of splinters.</summary>
    public sealed record BurstSettings
    {
        public int BulletsCountInBurst { get; init; } = 15;

        /// <summary>Degrees from the centre of the fan to its edge.</summary>
        public float BurstSpreadDegreesRange { get; init; } = 5;

        /// <summary>Random deviation of each splinter in degrees, to the left or right.</summary>
        public RangedFloat BurstAngleRandomSpread { get; init; } = (1, 3);

        /// <summary>Random factor on the speed of each splinter.</summary>
        public RangedFloat BurstIndividualMoveSpeedScaler { get; init; } = (0.9f, 1);
    }

    public BurstSettings BaseBurst { get; init; } = new();
    public BurstSettings SkillBurst { get; init; } = new();

    public float ConeLength { get; init; } = 300;

    protected override AimMarker Marker => AimMarker.Cone(ConeLength, 2 * SkillBurst.BurstSpreadDegreesRange);

    protected override void Fire(Vector3 target, Enemy? enemy)
    {
        BurstSettings burst = IsSkillShot ? SkillBurst : BaseBurst;
        float range = burst.BurstSpreadDegreesRange;
        Vector3 origin = Position.WithY(Muzzle.Y);
        for (int i = 0; i < burst.BulletsCountInBurst; i++)
        {
            float angle = float.Lerp(-range, range, (float)i / burst.BulletsCountInBurst) + (burst.BurstAngleRandomSpread.Random * Orvane.Utils.Math.RandomSign);
            SpawnAndShotProjectile(origin + Vector3.Transform(target - origin, Rotations.FromAngles(0, angle, 0)), enemy, burst.BurstIndividualMoveSpeedScaler.Random);
        }
    }
}
