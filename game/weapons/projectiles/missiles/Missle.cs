/// <summary>Rocket of a normal shot. Follows an enemy, or flies to its last position.</summary>
public sealed class Missle : ExplosiveMissile
{
    private const float SearchRadius = 30, ParabolaAngle = 45;

    /// <summary>Units per second. In an arc it is the gravity.</summary>
    public float moveSpeed { get; init; } = 50;

    /// <summary>Max deviation from the target on each horizontal axis.</summary>
    public float maxHitOffset { get; init; } = 5;

    private SceneObject? _target;
    private Vector3 _startPos, _lastTargetPos, _targetOffset;
    private bool _parabolaMovement;

    /// <param name="target">Followed while it exists.</param>
    /// <param name="damage">Damage of the explosion.</param>
    /// <param name="parabola">True: flies in an arc to the current position of the target.</param>
    public void SetTarget(SceneObject target, float damage, bool parabola = false)
    {
        (_target, _targetOffset) = (target, Steering.Scatter(maxHitOffset));
        Steering.Launch(Transform, straight: 5, curved: 5);
        Arm(target.Transform.Position, damage, parabola);
    }

    /// <summary>Fires at a point on the ground.</summary>
    public void SetTarget(Vector3 point, float damage, bool parabola = false)
    {
        Steering.Launch(Transform, straight: 2, curved: 10);
        Arm(point, damage, parabola);
    }

    protected override void OnPhysicsStep()
    {
        Steering.IncreaseRotateSpeed(rotateSpeedIncrement);
        if (_parabolaMovement)
            return;
        if (IsOnGround || (Steering.IsHoming && Steering.HasArrived(Transform)))
        {
            Explode();
            return;
        }
        Steering.MoveForward(Transform, moveSpeed);
        if (!Steering.IsHoming && Steering.HasArrived(Transform))
            NextDestination();
        if (_target.Exists())
            _lastTargetPos = _target.Transform.Position;
        if (Steering.IsHoming)
            Steering.Destination = _lastTargetPos + _targetOffset;
    }

    private void Arm(Vector3 targetPos, float damage, bool parabola)
    {
        (_startPos, _lastTargetPos, Damage, _parabolaMovement) = (Transform.Position, targetPos, damage, parabola);
        if (parabola)
            StartRoutine(ParabolaMovement(targetPos.WithY(GroundHeight)));
    }

    /// <summary>Continues to the next destination. If the target no longer exists, looks once for another.</summary>
    private void NextDestination()
    {
        Steering.NextDestination();
        if (Steering.IsHoming && !_target.Exists())
            _target = EnemyManager.Instance?.ClosestEnemy(_startPos, SearchRadius)?.Object;
    }

    private IEnumerator<Wait> ParabolaMovement(Vector3 end)
    {
        var way = new Parabola(Transform.Position, end, ParabolaAngle, moveSpeed);
        for (float time = 0; time < way.FlightTime;)
        {
            yield return Wait.NextFrame;
            time = MathF.Min(time + Clock.Delta, way.FlightTime);
            Transform.LookAt(way.At(time));
            Transform.Position = way.At(time);
        }
        Explode();
    }
}
