/// <summary>Rocket that climbs to a point high above the middle of its path and splits into small rockets. Deals no damage itself.</summary>
public sealed class RocketSkillMissile : MissileBase
{
    private const float SplitSpread = 5;

    /// <summary>Must have a <see cref="SmallMissile"/>.</summary>
    public required Template missilePrefab { get; init; }

    /// <summary>Speed in units per second.</summary>
    public float moveSpeed { get; init; } = 50;

    private int _splitCount = 5;
    private Vector3 _targetPos, _apex;

    public RocketSkillMissile() => rotateSpeed = 1;

    /// <param name="point">Centre of the small rockets' targets.</param>
    /// <param name="damage">Damage per small rocket.</param>
    /// <param name="splitCount">Number of small rockets.</param>
    public void SetTarget(Vector3 point, float damage, int splitCount)
    {
        (_targetPos, Damage, _splitCount) = (point, damage, splitCount);
        _apex = Vector3.Lerp(Transform.Position, point, 0.5f).WithY(Transform.Position.Y * 2);
        Steering.Launch(Transform, straight: 10, curved: 5);
    }

    protected override void OnPhysicsStep()
    {
        Steering.MoveForward(Transform, moveSpeed);
        Steering.IncreaseRotateSpeed(rotateSpeedIncrement);
        bool hasArrived = Steering.HasArrived(Transform);
        if (IsOnGround || (hasArrived && Steering.IsHoming))
            Explode();
        else if (hasArrived)
            Steering.NextDestination();
        if (Steering.IsHoming)
            Steering.Destination = _apex;
    }

    protected override void Burst()
    {
        for (int i = 0; i < _splitCount; i++)
            missilePrefab.Instantiate(Transform.Position, Transform.Rotation).Get<SmallMissile>()!.SetTarget(_targetPos + Steering.Scatter(SplitSpread), Damage);
    }
}
