/// <summary>Flies straight on, strikes the first thing in its way, and is gone; or goes when its time is up.</summary>
public class Bullet : Projectile, IPoolable
{
    private const float PooledLifetime = 1.5f;
    private const float HighestTest = 14;
    private const float EffectLength = 2;

    /// <summary>Left behind where it hits what cannot be hurt.</summary>
    public Template? groundImpact { get; init; }

    /// <summary>Left behind on a shield. None: the same as on its carrier.</summary>
    public Template? ShieldImpact { get; init; }

    /// <summary>False: it flies on after a hit.</summary>
    public bool ReleaseOnHit { get; init; } = true;

    /// <summary>A hit puts it where it struck.</summary>
    public bool SnapToHitPoint { get; init; } = true;

    /// <summary>Above the enemies' heads it is taken to fly lower, so that it does not pass over them.</summary>
    public bool CheckCollisionParallelGround { get; init; } = true;

    private float _remainingLifetime;
    private float? _ownSpeed;               // while it flies at another one

    public event Action? Got;
    public event Action? Returned;

    /// <param name="gunPosition">Whatever stands between there and the bullet is hit at once.</param>
    /// <param name="direction">Of length 1.</param>
    /// <param name="damage">Of the hit.</param>
    /// <param name="moveSpeed">Units a second.</param>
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
            || colliders.CastRay(to, -direction, length, Interactions, out hit))       // out of what it started in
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

    /// <summary>Hurts what it has hit, and shows the hit. False: there was nobody to be hurt.</summary>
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

    private static Vector3 Lower(Vector3 point) => point with { Y = MathF.Min(point.Y, HighestTest) };
}
