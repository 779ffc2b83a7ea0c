namespace Engine.Physics;

/// <summary>Physics queries: raycasts, shape casts and overlaps.</summary>
/// <remarks>
/// A cast for the first hit ignores colliders that overlap the shape at its start. A cast for all hits includes them, with
/// distance 0 and the collider's closest point; a ray never does. Hits are sorted by distance; if there are more than the
/// buffer holds, the nearest are kept. The direction may have any length. Queries allocate nothing.
/// </remarks>
public sealed class Colliders
{
    private readonly LayerShapes[] _layers = new LayerShapes[32];
    private readonly List<Collider> _changed = [];        // colliders that changed since the last query

    /// <summary>Number of queries so far.</summary>
    public long Queries { get; private set; }

    internal Colliders()
    {
        for (int i = 0; i < _layers.Length; i++)
            _layers[i] = new LayerShapes();
    }

    public bool CastRay(Vector3 from, Vector3 direction, float length, LayerMask layers, out CastHit hit, bool withTriggers = false) =>
        CastFirst(new UprightCapsule(from, 0, 0), new Cast(direction, length, layers) { WithTriggers = withTriggers }, out hit);

    public int CastRay(Vector3 from, Vector3 direction, float length, LayerMask layers, Span<CastHit> hits, bool withTriggers = false) =>
        Cast(new UprightCapsule(from, 0, 0), new Cast(direction, length, layers) { WithTriggers = withTriggers }, hits);

    public bool CastSphere(Vector3 from, float radius, Vector3 direction, float length, LayerMask layers, out CastHit hit) =>
        CastFirst(new UprightCapsule(from, 0, radius), new Cast(direction, length, layers), out hit);

    public int CastSphere(Vector3 from, float radius, Vector3 direction, float length, LayerMask layers, Span<CastHit> hits) =>
        Cast(new UprightCapsule(from, 0, radius), new Cast(direction, length, layers) { HasStart = true }, hits);

    /// <summary>Casts an upright capsule. <paramref name="from"/> is its centre, <paramref name="height"/> the distance between its ends.</summary>
    public bool CastCapsule(Vector3 from, float radius, float height, Vector3 direction, float length, LayerMask layers, out CastHit hit) =>
        CastFirst(UprightCapsule.Of(from, radius, height), new Cast(direction, length, layers), out hit);

    public int CastCapsule(Vector3 from, float radius, float height, Vector3 direction, float length, LayerMask layers, Span<CastHit> hits) =>
        Cast(UprightCapsule.Of(from, radius, height), new Cast(direction, length, layers) { HasStart = true }, hits);

    /// <summary>Casts a box. The extents are half its size.</summary>
    public bool CastBox(Vector3 from, Vector3 extents, Quaternion rotation, Vector3 direction, float length, LayerMask layers, out CastHit hit) =>
        CastFirst(new RotatedBox(from, extents, rotation), new Cast(direction, length, layers), out hit);

    public int CastBox(Vector3 from, Vector3 extents, Quaternion rotation, Vector3 direction, float length, LayerMask layers, Span<CastHit> hits) =>
        Cast(new RotatedBox(from, extents, rotation), new Cast(direction, length, layers) { HasStart = true }, hits);

    /// <returns>Number of colliders written to <paramref name="found"/>.</returns>
    public int OverlapSphere(Vector3 center, float radius, LayerMask layers, Span<Collider> found) =>
        Overlap(new UprightCapsule(center, 0, radius), layers, found);

    public int OverlapBox(Vector3 center, Vector3 extents, Quaternion rotation, LayerMask layers, Span<Collider> found) =>
        Overlap(new RotatedBox(center, extents, rotation), layers, found);

    internal void MarkChanged(Collider collider) => _changed.Add(collider);

    /// <summary>Applies pending changes. Every query calls this first.</summary>
    internal void Update()
    {
        for (int i = 0; i < _changed.Count; i++)
            _changed[i].UpdateShape(_layers);
        _changed.Clear();
    }

    private bool CastFirst<TMover>(in TMover mover, in Cast cast, out CastHit hit) where TMover : struct, ICastable<UprightCapsule>, ICastable<RotatedBox>
    {
        hit = default;
        return Cast(mover, cast, new Span<CastHit>(ref hit)) > 0;
    }

    private int Cast<TMover>(in TMover mover, in Cast cast, Span<CastHit> found) where TMover : struct, ICastable<UprightCapsule>, ICastable<RotatedBox>
    {
        Queries++;
        Update();
        var hits = new CastHits(found, cast.Length);
        for (uint rest = cast.Layers.Bits; rest != 0; rest &= rest - 1)
        {
            LayerShapes layer = _layers[BitOperations.TrailingZeroCount(rest)];
            layer.Capsules.Cast(mover, cast, ref hits);
            layer.Boxes.Cast(mover, cast, ref hits);
        }
        return hits.Count;
    }

    private int Overlap<TMover>(in TMover shape, LayerMask layers, Span<Collider> found) where TMover : struct, ICastable<UprightCapsule>, ICastable<RotatedBox>
    {
        Queries++;
        Update();
        int count = 0;
        for (uint rest = layers.Bits; rest != 0; rest &= rest - 1)
        {
            LayerShapes layer = _layers[BitOperations.TrailingZeroCount(rest)];
            count = layer.Capsules.Overlap(shape, found, count);
            count = layer.Boxes.Overlap(shape, found, count);
        }
        return count;
    }
}
