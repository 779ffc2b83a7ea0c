/// <summary>Projectile that damages the nearest enemy and then moves on to the next.</summary>
public sealed class LightningProjectile : Component
{
    private const float SpeedGain = 0.1f;           // units per second, added in each physics step
    private const float HitDistance = 0.1f;
    private const float FadeTime = 0.5f;

    private static readonly Collider[] s_near = new Collider[64];

    /// <summary>Speed in units per second.</summary>
    public float moveSpeed { get; set; } = 40;

    /// <summary>Max distance to the next target.</summary>
    public float chainRadius { get; init; } = 10;

    public int totalBounces { get; init; } = 2;

    private int _bounces;
    private float _damage;
    private Enemy? _target;
    private bool _isFading;

    public void SetStats(float damage)
    {
        _damage = damage;
        ChangeTarget();
    }

    protected override void OnPhysicsStep()
    {
        if (_bounces >= totalBounces)
            return;
        if (!_target.Exists() || !_target.IsAlive)
        {
            ChangeTarget();
            return;
        }
        Vector3 direction = _target.Position - Transform.Position;
        Transform.Position += direction.Normalized() * MathF.Min(direction.Length(), moveSpeed * Clock.Delta);
        moveSpeed += SpeedGain;
        if (Vector3.Distance(Transform.Position, _target.Position) >= HitDistance)
            return;
        _target.TakeDamage(new DamageArgs(_damage, _target.Position));
        if (++_bounces < totalBounces)
            ChangeTarget();
        else
            Fade();
    }

    /// <summary>Chooses the nearest other enemy. If there is none, keeps the target and fades out.</summary>
    private void ChangeTarget()
    {
        Enemy? nearest = null;
        float min = float.PositiveInfinity;
        int count = Game.Current.Colliders.OverlapSphere(Transform.Position, chainRadius, Layers.Enemies, s_near);
        foreach (Collider body in s_near.AsSpan(0, count))
        {
            if (body.Object.Get<Enemy>() is { } enemy && enemy != _target && Vector3.Distance(enemy.Position, Transform.Position) is var distance && distance < min)
                (nearest, min) = (enemy, distance);
        }
        Array.Clear(s_near, 0, count);
        if (nearest is null)
            Fade();
        else
            _target = nearest;
    }

    private void Fade()
    {
        if (!_isFading)
            Object.Destroy(after: FadeTime);
        _isFading = true;
    }
}
