/// <summary>A ball of lightning. It flies level and straight, and bursts into a shock of all who stand around what it strikes.</summary>
public abstract class ShockShot : Component
{
    private const float TestHeight = 11;
    private const float Lifetime = 4;

    /// <summary>What is seen of it.</summary>
    public required SceneObject gfx { get; init; }

    public required Template explosionPrefab { get; init; }
    public AudioEvent? explosionSound { get; init; }

    /// <summary>Units a second.</summary>
    public float moveSpeed { get; init; } = 100;

    /// <summary>What it can strike.</summary>
    public LayerMask mask { get; init; } = Layers.Hostile;

    private readonly CastHit[] _hit = new CastHit[1];
    private Vector3 _dir;
    private float _shockRadius, _shockDuration;

    protected float Damage { get; private set; }

    /// <summary>Radius of the sphere that detects hits.</summary>
    protected abstract float Radius { get; }

    /// <summary>Sends it off.</summary>
    /// <param name="direction">Of length 1.</param>
    /// <param name="damage">For each of those that it shocks.</param>
    /// <param name="shockRadius">Around the point where it strikes.</param>
    /// <param name="shockDuration">In seconds.</param>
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

    /// <summary>It has met something that can be hurt, and stands at the point of contact. After this it is gone.</summary>
    protected abstract void Strike(SceneObject struck, IDamageable_Health target);

    protected void Burst()
    {
        explosionSound?.Play();
        explosionPrefab.ShowAt(Transform.Position);
        EnemyManager.Instance?.ShockExplosion(Transform.Position, _shockRadius, Damage, _shockDuration);
    }

    /// <summary>It asks for all hits, with room for one: only so is he among them who stands right before the coil.</summary>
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
        gfx.LeaveTail();
        Object.Destroy();
    }
}
