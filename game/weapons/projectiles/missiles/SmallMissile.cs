/// <summary>One of those that a <see cref="RocketSkillMissile"/> splits into. It dives at its own point on the ground.</summary>
public sealed class SmallMissile : ExplosiveMissile
{
    private const float ArrivalDistance = 1, IncrementPerStep = 0.1f;

    /// <summary>Units a second: each has its own speed between these two.</summary>
    public float minSpeed { get; init; } = 50;

    public float maxSpeed { get; init; } = 70;

    private float _moveSpeed;

    public void SetTarget(Vector3 point, float damage) => (Steering.Destination, Damage) = (point, damage);

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        _moveSpeed = Game.Current.Random.Range(minSpeed, maxSpeed);
    }

    protected override void OnPhysicsStep()
    {
        Steering.Tighten(rotateSpeedIncrement);
        Steering.MoveForward(Transform, _moveSpeed);
        Steering.RotateSpeed += IncrementPerStep;
        if (IsOnGround || Steering.HasArrived(Transform, ArrivalDistance))
            Explode();
    }
}
