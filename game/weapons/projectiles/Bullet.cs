/// <summary>Projectile that flies straight and damages the first target in its way. Ends after its lifetime.</summary>
public class Bullet : Projectile, IPoolable
{
    private const float PooledLifetime = 1.5f;
    private const float MaxTestHeight = 14;
    private const float EffectLength = 2;

    /// <summary>Effect of a hit on something without health.</summary>
    public Template? groundImpact { get; init; }

    /// <summary>Effect of a hit on a shield. Null: the effect for other targets.</summary>
    public Template? ShieldImpact { get; init; }

    /// <summary>False: the bullet continues after a hit.</summary>
    public bool ReleaseOnHit { get; init; } = true;

    /// <summary>True: a hit moves the bullet to its position.</summary>
    public bool SnapToHitPoint { get; init; } = true;

    /// <summary>True: hits are detected at most at the enemies' height, so that a high bullet does not pass over them.</summary>
    public bool CheckCollisionParallelGround { get; init; } = true;

    private float _remainingLifetime;
    private float? _ownSpeed;               // saved while Init has set another speed

    public event Action? Got;
    public event Action? Returned;

    /// <param name="gunPosition">Position of the gun. Targets between it and the bullet are hit immediately.</param>
    /// <param name="direction">Length 1.</param>
    /// <param name="damage">Damage per hit.</param>
    /// <param name="moveSpeed">Units per second.</param>
    public void Init(Vector3 gunPosition, Vector3 direction, float damage, float moveSpeed)
    {
        _ownSpeed ??= MoveSpeed;
        MoveSpeed = moveSpeed;
        Init(gunPosition, direction, damage);
    }

    /// <inheritdoc cref="Init(Vector3, Vector3, float, float)"/>
    public void Init(Vector3 gunPosition, Vector3 direction, float damage)
    {
        Direction = direction;
        Damage = damage;
        Transform.LookAlong(-direction);
        PreviousPosition = Transform.Position;
        CheckCollision(gunPosition with { Y = Transform.Position.Y });
        FireShotEvent();
        _remainingLifetime = MaxLifetime;
    }

    public override void Shoot(Vector3 velocity)
    {
        base.Shoot(velocity);
        Init(Transform.Position, velocity.Normalized(), Damage, velocity.Length());
    }

    public void InitOnGotFromPool()
    {
        _remainingLifetime = PooledLifetime;
        PreviousPosition = Transform.Position;
        Got?.Invoke();
    }

    public void DisposeOnReturnedToPool()
    {
        (MoveSpeed, _ownSpeed) = (_ownSpeed ?? MoveSpeed, null);
        Returned?.Invoke();
    }

    protected override void OnFirstFrame()
    {
        PreviousPosition = Transform.Position;
        _remainingLifetime = MaxLifetime;
    }

    protected override void OnPhysicsStep()
    {
        base.OnPhysicsStep();
        _remainingLifetime -= Clock.Delta;
        if (_remainingLifetime <= 0)
            Release();
    }

    protected override void MoveProjectile() => Transform.Position += Direction * (MoveSpeed * Clock.Delta);

    protected override void CheckCollision(Vector3 previousPosition)
    {
        if (!CheckCollisionParallelGround)
        {
            base.CheckCollision(previousPosition);
            return;
        }
        Vector3 from = Lower(previousPosition), to = Lower(Transform.Position), direction = to - from;
        float length = direction.Length();
        Colliders colliders = Game.Current.Colliders;
        if (colliders.CastRay(from, direction, length, Interactions, out CastHit hit)
            || colliders.CastSphere(from, SphereCastRadius, direction, length, Interactions, out hit)
            || colliders.CastRay(to, -direction, length, Interactions, out hit))       // backwards, to find a collider that contains the start
        {
            OnCollision(hit);
        }
    }

    protected override void OnCollision(CastHit hit)
    {
        base.OnCollision(hit);
        if (SnapToHitPoint)
            Transform.Position = hit.Point;
        SpawnImpact(hit);
    }

    protected override void SpawnImpact(CastHit hit)
    {
        base.SpawnImpact(hit);
        if (!explosive)
            Strike(hit);
        if (ReleaseOnHit)
            Release();
    }

    /// <summary>Damages the hit object and shows the effect. Returns false if the object has no health.</summary>
    protected bool Strike(in CastHit hit)
    {
        bool isHurt = hit.Collider is not null && DamageHit(hit.Collider.Object);
        Template? wound = hit.Collider?.Object.Layer == Layers.Shield ? ShieldImpact ?? impactVfxPrefab : impactVfxPrefab;
        ShowEffect(isHurt ? wound : groundImpact, hit.Point, Rotations.FromTo(isHurt ? Vector3.UnitZ : Vector3.UnitY, hit.Normal));
        return isHurt;
    }

    private static void ShowEffect(Template? effect, Vector3 position, Quaternion rotation)
    {
        if (effect is not null)
            ObjectPools.WithInit(effect).WithPosition(position).WithRotation(rotation).WithAutoReturn(EffectLength).GetOrCreate();
    }

    private static Vector3 Lower(Vector3 point) => point with { Y = MathF.Min(point.Y, MaxTestHeight) };
}
