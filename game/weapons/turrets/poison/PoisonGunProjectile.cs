/// <summary>A drop of acid. It is lobbed at a point, poisons all around it there, and may leave a pool.</summary>
public sealed class PoisonGunProjectile : Component
{
    private const float BurstHeight = 10.6f;

    /// <summary>What is seen of it. It turns with the flight.</summary>
    public required SceneObject gfx { get; init; }

    public required Template explosionPrefab { get; init; }
    public AudioEvent? explosionSound { get; init; }

    /// <summary>The <see cref="PoisonPool"/> that it leaves, if it leaves one.</summary>
    public Template? poolPrefab { get; init; }

    public float explosionRadius { get; init; } = 10;

    /// <summary>How steeply it starts, in degrees.</summary>
    public float parabolaAngle { get; init; } = 60;

    /// <summary>Pulls it down.</summary>
    public float moveSpeed { get; init; } = 100;

    /// <summary>How hard its burst pushes.</summary>
    public RangedFloat Power { get; init; } = (1, 2);

    /// <summary>Seconds that those whom its burst hits stay poisoned.</summary>
    public float acidDuration { get; init; } = 3;

    private float _damage;
    private Vector3 _targetPos;

    /// <param name="direction">Where it looks until it flies.</param>
    /// <param name="targetPos">Where it comes down.</param>
    /// <param name="damage">Of the burst, and of each second of the poison.</param>
    public void SetStats(Vector3 direction, Vector3 targetPos, float damage)
    {
        (_targetPos, _damage) = (targetPos, damage);
        Transform.LookAlong(direction);
    }

    public void SpawnExplosion()
    {
        Vector3 ground = Transform.Position.WithY(BurstHeight);
        explosionSound?.Play();
        EnemyManager.Instance?.AcidExplosion(Power.Random, ground, explosionRadius, _damage, acidDuration);
        explosionPrefab.ShowAt(Transform.Position);
        poolPrefab?.Instantiate(ground, Quaternion.Identity).Get<PoisonPool>()!.Init(_damage);
        gfx.LeaveTail();
        Object.Destroy();
    }

    protected override void OnFirstFrame() => StartRoutine(Parabola.Fly(Transform, gfx, _targetPos, parabolaAngle, moveSpeed, SpawnExplosion));
}
