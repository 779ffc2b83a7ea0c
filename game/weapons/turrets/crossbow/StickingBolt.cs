/// <summary>Bolt that sticks in the enemy it hits until its time is over or the enemy dies.</summary>
public abstract class StickingBolt : Bullet
{
    private const float MaxFlightTime = 4;
    private const float MaxTestHeight = 12.5f;
    private const float Overlap = 0.5f;         // distance that each ray starts before the last one's end, because a ray ignores colliders that contain its start

    /// <summary>Effect of the explosion, if the bolt is explosive.</summary>
    public Template? explosionVfxPrefab { get; init; }

    private float _timeLeft;                    // seconds left in flight, then in the enemy
    private Vector3 _localPosition, _localDirection;           // in the enemy's local space

    /// <summary>Enemy that the bolt sticks in. Null in flight.</summary>
    public Enemy? hitEnemy { get; private set; }

    public bool stuck => hitEnemy is not null;

    /// <summary>Seconds that the bolt sticks in an enemy.</summary>
    protected abstract float Stay { get; }

    /// <summary>Ends the bolt, with an explosion if it is explosive.</summary>
    public virtual void RemoveBullet()
    {
        if (explosive)
        {
            EnemyManager.Instance?.Explosion(Power.Random, Transform.Position, explosionRadius, Damage);
            explosionVfxPrefab?.ShowAt(Transform.Position);
        }
        hitEnemy = null;
        Release();
    }

    /// <summary>Called when the bolt has hit an enemy.</summary>
    protected virtual void OnStuck(Enemy enemy) { }

    protected override void OnShown() => (hitEnemy, _timeLeft) = (null, MaxFlightTime);

    protected override void OnPhysicsStep()
    {
        _timeLeft -= Clock.Delta;
        if (stuck)
            FollowEnemy();
        else if (_timeLeft <= 0)
            Release();
        else
            Fly();
    }

    protected override void CheckCollision(Vector3 previousPosition)
    {
        Vector3 from = Lower(previousPosition - (Direction * Overlap));
        if (Game.Current.Colliders.CastRay(from, Lower(Transform.Position) - from, Vector3.Distance(from, Transform.Position), Interactions, out CastHit hit))
            OnCollision(hit);
    }

    protected override void OnCollision(CastHit hit) => SpawnImpact(hit);

    protected override void SpawnImpact(CastHit hit)
    {
        if (stuck)
            return;
        hitSound?.PlayAt(Transform.Position);
        Transform.Position = hit.Point + (hit.Normal * Clearance);
        if (Strike(hit) && hit.Collider!.Object.Get<Enemy>() is { } enemy)
            Stick(enemy);
        else
            RemoveBullet();
    }

    private void Fly()
    {
        MoveProjectile();
        CheckCollision(PreviousPosition);
        PreviousPosition = Transform.Position;
    }

    private void Stick(Enemy enemy)
    {
        (hitEnemy, _timeLeft) = (enemy, Stay);
        OnStuck(enemy);
        _localPosition = enemy.Transform.ToLocal(Transform.Position);
        _localDirection = _localPosition.WithY(0);             // the bolt points to the enemy's centre, because the model is thinner than the collider
    }

    /// <summary>Follows the enemy. The bolt is not its child, because an exploding enemy would destroy it before its own explosion.</summary>
    private void FollowEnemy()
    {
        if (_timeLeft <= 0 || !hitEnemy.Exists() || !hitEnemy.IsAlive)
        {
            RemoveBullet();
            return;
        }
        Transform.Position = hitEnemy.Transform.ToWorld(_localPosition);
        Transform.LookAlong(Vector3.Transform(_localDirection, hitEnemy.Transform.Rotation));
    }

    private static Vector3 Lower(Vector3 point) => point with { Y = MathF.Min(point.Y, MaxTestHeight) };
}
