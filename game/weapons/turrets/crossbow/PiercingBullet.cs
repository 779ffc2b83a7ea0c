/// <summary>Bullet that passes through all targets and damages each once.</summary>
public sealed class PiercingBullet : Bullet
{
    /// <summary>Radius of the hit detection.</summary>
    public required float bulletRadius { get; init; }

    private readonly HashSet<IDamageable> _hits = [];

    protected override void OnShown() => _hits.Clear();

    protected override void CheckCollision(Vector3 previousPosition)
    {
        PhysicsCastUtils.Hits room = default;
        foreach (CastHit hit in PhysicsCastUtils.BeamCastAll(previousPosition, Transform.Position, bulletRadius, Interactions, room))
            OnCollision(hit with { Point = hit.Point.WithY(Transform.Position.Y) });
    }

    protected override void OnCollision(CastHit hit)
    {
        if (hit.Collider!.Object.GetInParents<IDamageable>() is not { } target || _hits.Add(target))
            SpawnImpact(hit);
    }

    protected override void SpawnImpact(CastHit hit)
    {
        hitSound?.PlayAt(Transform.Position);
        if (explosive)
        {
            EnemyManager.Instance?.Explosion(Power.Random, hit.Point, explosionRadius, Damage);
            impactVfxPrefab?.ShowAt(hit.Point);
        }
        else if (!Strike(hit))
        {
            Release();
        }
    }
}
