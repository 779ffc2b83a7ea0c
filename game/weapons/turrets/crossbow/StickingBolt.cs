/// <summary>A bolt that stays in the enemy it hits, and does its work there until its time is up or he falls.</summary>
public abstract class StickingBolt : Bullet
{
    private const float LongestFlight = 4;
    private const float HighestTest = 12.5f;
    private const float Overlap = 0.5f;         // of one step's ray with the last: a ray does not see who has walked over its start

    /// <summary>Shown where it bursts, if it is explosive.</summary>
    public Template? explosionVfxPrefab { get; init; }

    private float _timeLeft;                    // of its flight, then of its stay
    private Vector3 _seat, _outwards;           // as seen from its victim

    /// <summary>Whom it sits in.</summary>
    public Enemy? hitEnemy { get; private set; }

    public bool stuck => hitEnemy is not null;

    /// <summary>Seconds that it stays in its victim.</summary>
    protected abstract float Stay { get; }

    /// <summary>Bursts, if it is explosive, and is gone.</summary>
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

    /// <summary>It has reached its victim, and stands where it struck him.</summary>
    protected virtual void OnStuck(Enemy enemy) { }

    protected override void OnShown() => (hitEnemy, _timeLeft) = (null, LongestFlight);

    protected override void OnPhysicsStep()
    {
        _timeLeft -= Clock.Delta;
        if (stuck)
            Sit();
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
        hitSound?.Play();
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
        _seat = enemy.Transform.ToLocal(Transform.Position);
        _outwards = _seat.WithY(0);             // it points at his middle: he is thinner than what is shot at
    }

    /// <summary>It is carried, but is no part of its victim: one who bursts would take it along before it can.</summary>
    private void Sit()
    {
        if (_timeLeft <= 0 || !hitEnemy.Exists() || !hitEnemy.IsAlive)
        {
            RemoveBullet();
            return;
        }
        Transform.Position = hitEnemy.Transform.ToWorld(_seat);
        Transform.LookAlong(Vector3.Transform(_outwards, hitEnemy.Transform.Rotation));
    }

    private static Vector3 Lower(Vector3 point) => point with { Y = MathF.Min(point.Y, HighestTest) };
}
