/// <summary>Small rocket from a <see cref="RocketSkillMissile"/>. Flies to its own point on the ground.</summary>
public sealed class SmallMissile : ExplosiveMissile
{
    private const float ArrivalDistance = 1, IncrementPerStep = 0.1f;

    /// <summary>Units per second. Each rocket gets a random speed from here to <see cref="maxSpeed"/>.</summary>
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
        Steering.IncreaseRotateSpeed(rotateSpeedIncrement);
        Steering.MoveForward(Transform, _moveSpeed);
        Steering.RotateSpeed += IncrementPerStep;
        if (IsOnGround || Steering.HasArrived(Transform, ArrivalDistance))
            Explode();
    }
}
