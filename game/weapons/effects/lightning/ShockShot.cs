/// <summary>Ball lightning that flies horizontally in a straight line. Its explosion shocks all enemies around the hit.</summary>
public abstract class ShockShot : Component
{
    private const float TestHeight = 11;
    private const float Lifetime = 4;

    /// <summary>Visible model.</summary>
    public required SceneObject gfx { get; init; }

    public required Template explosionPrefab { get; init; }
    public AudioEvent? explosionSound { get; init; }

    /// <summary>Speed in units per second.</summary>
    public float moveSpeed { get; init; } = 100;

    /// <summary>Layers that the projectile hits.</summary>
    public LayerMask mask { get; init; } = Layers.Hostile;

    private readonly CastHit[] _hit = new CastHit[1];
    private Vector3 _dir;
    private float _shockRadius, _shockDuration;

    protected float Damage { get; private set; }

    /// <summary>Radius of the sphere that detects hits.</summary>
    protected abstract float Radius { get; }

    /// <summary>Sets the parameters of the flight and of the explosion.</summary>
    /// <param name="direction">Length 1.</param>
    /// <param name="damage">Damage per shocked enemy.</param>
    /// <param name="shockRadius">Radius of the explosion.</param>
    /// <param name="shockDuration">Duration of the shock in seconds.</param>
    public void SetStats(Vector3 direction, float damage, float shockRadius, float shockDuration)
    {
        (_dir, Damage, _shockRadius, _shockDuration) = (direction, damage, shockRadius, shockDuration);
        Transform.LookAlong(direction);
    }

    protected override void OnFirstFrame() => Object.Destroy(after: Lifetime);

    protected override void OnPhysicsStep()
    {
        Vector3 previousPosition = Transform.Position;
        Transform.Position += _dir * (moveSpeed * Clock.Delta);
        CheckCollision(previousPosition);
    }

    /// <summary>Called at the point of a hit. The projectile is destroyed afterwards.</summary>
    protected abstract void Strike(SceneObject struck, IDamageable_Health target);

    protected void Burst()
    {
        explosionSound?.PlayAt(Transform.Position);
        explosionPrefab.ShowAt(Transform.Position);
        EnemyManager.Instance?.ShockExplosion(Transform.Position, _shockRadius, Damage, _shockDuration);
    }

    /// <summary>Detects hits since the previous position. Uses a cast for all hits, which also finds targets right at the muzzle.</summary>
    private void CheckCollision(Vector3 previousPosition)
    {
        Vector3 direction = (Transform.Position - previousPosition).WithY(0);
        if (Game.Current.Colliders.CastSphere(previousPosition.WithY(TestHeight), Radius, direction, direction.Length(), mask, _hit) == 0)
            return;
        SceneObject struck = _hit[0].Collider!.Object;
        if (struck.GetInParents<IDamageable_Health>() is not { } target)
            return;
        Transform.Position = _hit[0].Point;
        Strike(struck, target);
        gfx.DetachParticles();
        Object.Destroy();
    }
}
