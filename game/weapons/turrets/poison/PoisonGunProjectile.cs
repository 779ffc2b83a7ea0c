/// <summary>Drop of acid that flies in an arc and poisons enemies around its landing point.</summary>
public sealed class PoisonGunProjectile : Component
{
    private const float BurstHeight = 10.6f;

    /// <summary>Model, which faces the direction of flight.</summary>
    public required SceneObject gfx { get; init; }

    public required Template explosionPrefab { get; init; }
    public AudioEvent? explosionSound { get; init; }

    /// <summary>Pool that the drop leaves, with a <see cref="PoisonPool"/>. Null: none.</summary>
    public Template? poolPrefab { get; init; }

    public float explosionRadius { get; init; } = 10;

    /// <summary>Start angle in degrees.</summary>
    public float parabolaAngle { get; init; } = 60;

    /// <summary>Gravity of the drop.</summary>
    public float moveSpeed { get; init; } = 100;

    /// <summary>Strength of the explosion's push.</summary>
    public RangedFloat Power { get; init; } = (1, 2);

    /// <summary>Duration of the poison in seconds.</summary>
    public float acidDuration { get; init; } = 3;

    private float _damage;
    private Vector3 _targetPos;

    /// <param name="direction">Direction at the start.</param>
    /// <param name="targetPos">Landing point.</param>
    /// <param name="damage">Damage of the explosion, and damage per second of the poison.</param>
    public void SetStats(Vector3 direction, Vector3 targetPos, float damage)
    {
        (_targetPos, _damage) = (targetPos, damage);
        Transform.LookAlong(direction);
    }

    public void SpawnExplosion()
    {
        Vector3 ground = Transform.Position.WithY(BurstHeight);
        explosionSound?.PlayAt(Transform.Position);
        EnemyManager.Instance?.AcidExplosion(Power.Random, ground, explosionRadius, _damage, acidDuration);
        explosionPrefab.ShowAt(Transform.Position);
        poolPrefab?.Instantiate(ground, Quaternion.Identity).Get<PoisonPool>()!.Init(_damage);
        gfx.DetachParticles();
        Object.Destroy();
    }

    protected override void OnFirstFrame() => StartRoutine(Parabola.Fly(Transform, gfx, _targetPos, parabolaAngle, moveSpeed, SpawnExplosion));
}
