/// <summary>The rocket of a salvo. It curves out of its tube and comes down on an enemy, or where he was last seen.</summary>
public sealed class Missle : ExplosiveMissile
{
    private const float SearchRadius = 30, ParabolaAngle = 45;

    /// <summary>Units a second. In an arc it is pulled down by it.</summary>
    public float moveSpeed { get; init; } = 50;

    /// <summary>It comes down up to so far beside its target, on both level axes.</summary>
    public float maxHitOffset { get; init; } = 5;

    private SceneObject? _target;
    private Vector3 _startPos, _lastTargetPos, _targetOffset;
    private bool _parabolaMovement;

    /// <param name="target">Followed for as long as it is there.</param>
    /// <param name="damage">Of its blast.</param>
    /// <param name="parabola">It is lobbed at where the target is now instead.</param>
    public void SetTarget(SceneObject target, float damage, bool parabola = false)
    {
        (_target, _targetOffset) = (target, Steering.Scatter(maxHitOffset));
        Steering.Launch(Transform, straight: 5, curved: 5);
        Arm(target.Transform.Position, damage, parabola);
    }

    /// <summary>Sends it to a point on the ground.</summary>
    public void SetTarget(Vector3 point, float damage, bool parabola = false)
    {
        Steering.Launch(Transform, straight: 2, curved: 10);
        Arm(point, damage, parabola);
    }

    protected override void OnPhysicsStep()
    {
        Steering.Tighten(rotateSpeedIncrement);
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

    /// <summary>At the end of the bend it has one chance to take somebody else for a target that has gone.</summary>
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
