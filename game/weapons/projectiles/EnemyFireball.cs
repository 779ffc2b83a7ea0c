/// <summary>Projectile of enemies. Explodes at the end of its arc, or at the first building in its way, and damages troops and buildings.</summary>
public sealed class EnemyFireball : ParabolaProjectile, IExplosiveProjectile
{
    private const float MinEffectHeight = 10.55f;
    private const float EffectLength = 3;

    public required Template explosionPrefab { get; init; }

    public AudioEvent? LaunchSfx { get; init; }
    public AudioEvent? ExplosionSfx { get; init; }

    private Routine? _delayer;              // explosion that the first contact has started

    public EnemyFireball() => Interactions = LayerMask.Of(Layers.CommandCenter, Layers.PlayerBarricades);

    float IExplosiveProjectile.Radius => explosionRadius;

    float IExplosiveProjectile.Power => Power.Random;

    /// <summary>Starts the flight.</summary>
    public void SetStats(Vector3 targetPos, float damage, float explosionRadius)
    {
        (TargetPos, Damage, this.explosionRadius) = (targetPos, damage, explosionRadius);
        PreviousPosition = Transform.Position;
        LaunchSfx?.PlayAt(Transform.Position);
        StartRoutine(ParabolaMovement());
    }

    public void SpawnExplosion()
    {
        Vector3 position = Transform.Position;
        Explosion.Explode(new ExplosionArgs(position, Damage, explosionRadius, 0), Targets.Player);
        position.Y = MathF.Max(position.Y, MinEffectHeight);
        ObjectPools.WithInit(explosionPrefab).WithPosition(position).WithAutoReturn(EffectLength).GetOrCreate();
        ExplosionSfx?.PlayAt(Transform.Position);
        Release();
    }

    protected override void Arrive() => SpawnExplosion();

    /// <summary>Starts the explosion. The contact deals no damage, but informs a protective shield, which may absorb the projectile.</summary>
    protected override void OnCollision(CastHit hit)
    {
        base.OnCollision(hit);
        hit.Collider!.Object.GetInParents<IDamageable_Health>()?.TakeDamage(new DamageArgs(0, hit.Point, -hit.Normal, 0, false, this));
        _delayer ??= this.InvokeWaitEndOfFrame(() =>
        {
            Transform.Position = hit.Point;
            SpawnExplosion();
        });
    }
}
