/// <summary>Ball that flies horizontally through several enemies, with a small explosion at each and a final one at the last.</summary>
public sealed class CannonSkillProjectile : Component
{
    private const float Lifetime = 4;       // seconds, if it hits too few enemies

    public required Template explosionPrefab { get; init; }
    public required Template pierceExplosionPrefab { get; init; }
    public AudioEvent? explosionSFX { get; init; }
    public required LayerMask mask { get; init; }
    public float moveSpeed { get; init; } = 100;
    public float explosionRadius { get; init; } = 12;
    public required float pierceExplosionRadius { get; init; }
    public RangedFloat Power { get; init; } = (1, 2);

    /// <summary>Number of enemies hit, including the one at the final explosion.</summary>
    public int hits { get; init; } = 1;

    public float SphereCastRadius { get; init; } = 1;

    private Vector3 _dir;
    private float _damage;
    private int _hitsDone;
    private IDamageable_Health? _lastHit;

    public void SetStats(Vector3 dir, float damage)
    {
        (_dir, _damage) = (dir, damage);
        Transform.LookAlong(dir);
    }

    protected override void OnFirstFrame() => Object.Destroy(Lifetime);

    protected override void OnPhysicsStep()
    {
        Vector3 from = Transform.Position;
        Transform.Position += _dir * (moveSpeed * Clock.Delta);
        if (!Game.Current.Colliders.SweepBothWays(from, Transform.Position, SphereCastRadius, mask, out CastHit hit)
            || hit.Collider!.Object.GetInParents<IDamageable_Health>() is not { } target || target == _lastHit)
        {
            return;
        }
        _lastHit = target;
        Transform.Position = hit.Point.WithY(from.Y) - (_dir * Projectile.Clearance);
        Explode(isLast: ++_hitsDone == hits);
    }

    private void Explode(bool isLast)
    {
        explosionSFX?.PlayAt(Transform.Position);
        EnemyManager.Instance?.Explosion(Power.Random, Transform.Position, isLast ? explosionRadius : pierceExplosionRadius, _damage);
        (isLast ? explosionPrefab : pierceExplosionPrefab).ShowAt(Transform.Position);
        if (isLast)
            Object.Destroy();
    }
}
