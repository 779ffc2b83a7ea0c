/// <summary>Hit detection for wide projectiles. Hits each target once.</summary>
public sealed class ProjEx_BoxCastCollisionDetector : ProjectileExtensionBase, IProjectileCollisionChecker
{
    private const int MaxHits = 50;

    /// <summary>Full size, multiplied by the object's scale.</summary>
    public required Vector3 BoxSize { get; init; }

    private readonly HashSet<Collider> _hits = [];
    private Collider? _hitAtMuzzle;
    private bool _isDetecting;

    public bool UseDefaultImpl => false;

    /// <summary>Looks for hits ahead of the projectile, over the length of its last step.</summary>
    public void DetectHit(Vector3 previousPosition, Action<CastHit> onHit)
    {
        Vector3 size = BoxSize * Transform.Scale, direction = Transform.Position - previousPosition;
        if (size.X <= 0 || size.Y <= 0 || size.Z <= 0 || direction.Normalized() == Vector3.Zero)
            return;
        NonAllocArray<CastHit> found = PoolingUtils.HitsListPool.GetOrCreate(MaxHits);
        _isDetecting = true;
        try
        {
            found.Count = Game.Current.Colliders.CastBox(Transform.Position, size / 2, Transform.Rotation, direction, direction.Length(), Projectile.Interactions, found.RawArray);
            for (int i = 0; i < found.Count; i++)
            {
                if (_hits.Add(found[i].Collider!))
                    onHit(found[i]);
            }
        }
        finally
        {
            _isDetecting = false;
            Array.Clear(found.RawArray, 0, found.Count);
            PoolingUtils.HitsListPool.Release(found);
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Projectile.Collided += hit => _hitAtMuzzle = _isDetecting ? null : hit.Collider;
    }

    /// <summary>Clears the hits of the last flight. An enemy hit between gun and muzzle is not hit again.</summary>
    protected override void OnShot()
    {
        _hits.Clear();
        if (_hitAtMuzzle is not null)
            _hits.Add(_hitAtMuzzle);
        _hitAtMuzzle = null;
    }
}
