/// <summary>The Glacier Cannon, which fires a wave through all enemies. Its skill is a wall of ice along the ground.</summary>
public sealed class IceCannon3 : IceCannon
{
    private const float SkillHeight = 11.5f;

    public float ConeLength { get; init; } = 300;

    /// <summary>Full angle of the cone, in degrees.</summary>
    public float SkillDegreesSector { get; init; } = 10;

    protected override AimMarker Marker => AimMarker.Cone(ConeLength, SkillDegreesSector);

    protected override Vector3 Muzzle => IsSkillShot ? base.Muzzle.WithY(SkillHeight) : base.Muzzle;
}
