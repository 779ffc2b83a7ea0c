using System.Numerics;

namespace Engine.Physics;

/// <summary>Every question about the space: what does a ray, a moving shape or a resting one meet?</summary>
/// <remarks>
/// A cast that asks for the first hit passes through what it starts in. One that asks for all hits has that as well, at
/// distance 0 and with the collider's closest point; a ray never does. Hits come nearest first, and when the buffer is
/// too short for all, it has the nearest. A direction may have any length. Nothing is allocated.
/// </remarks>
public sealed class Colliders
{
    private readonly LayerShapes[] _layers = new LayerShapes[32];
    private readonly List<Collider> _noted = [];        // what has changed since the last question

    /// <summary>How many casts and overlaps there have been.</summary>
    public long Queries { get; private set; }

    internal Colliders()
    {
        for (int i = 0; i < _layers.Length; i++)
            _layers[i] = new LayerShapes();
    }

    public bool CastRay(Vector3 from, Vector3 direction, float length, LayerMask layers, out CastHit hit, bool withTriggers = false) =>
        CastFirst(new Upright(from, 0, 0), new Cast(direction, length, layers, withTriggers), out hit);

    public int CastRay(Vector3 from, Vector3 direction, float length, LayerMask layers, Span<CastHit> hits, bool withTriggers = false) =>
        Cast(new Upright(from, 0, 0), new Cast(direction, length, layers, withTriggers), hits);

    public bool CastSphere(Vector3 from, float radius, Vector3 direction, float length, LayerMask layers, out CastHit hit, bool withTriggers = false) =>
        CastFirst(new Upright(from, 0, radius), new Cast(direction, length, layers, withTriggers), out hit);

    public int CastSphere(Vector3 from, float radius, Vector3 direction, float length, LayerMask layers, Span<CastHit> hits, bool withTriggers = false) =>
        Cast(new Upright(from, 0, radius), new Cast(direction, length, layers, withTriggers) { HasStart = true }, hits);

    /// <summary>The capsule stands upright: <paramref name="from"/> is its middle, <paramref name="height"/> goes from end to end.</summary>
    public bool CastCapsule(Vector3 from, float radius, float height, Vector3 direction, float length, LayerMask layers, out CastHit hit, bool withTriggers = false) =>
        CastFirst(Upright.Of(from, radius, height), new Cast(direction, length, layers, withTriggers), out hit);

    public int CastCapsule(Vector3 from, float radius, float height, Vector3 direction, float length, LayerMask layers, Span<CastHit> hits, bool withTriggers = false) =>
        Cast(Upright.Of(from, radius, height), new Cast(direction, length, layers, withTriggers) { HasStart = true }, hits);

    /// <summary>The extents are half the box's size.</summary>
    public bool CastBox(Vector3 from, Vector3 extents, Quaternion rotation, Vector3 direction, float length, LayerMask layers, out CastHit hit, bool withTriggers = false) =>
        CastFirst(new TurnedBox(from, extents, rotation), new Cast(direction, length, layers, withTriggers), out hit);

    public int CastBox(Vector3 from, Vector3 extents, Quaternion rotation, Vector3 direction, float length, LayerMask layers, Span<CastHit> hits, bool withTriggers = false) =>
        Cast(new TurnedBox(from, extents, rotation), new Cast(direction, length, layers, withTriggers) { HasStart = true }, hits);

    /// <returns>How many were found; no more than fit into <paramref name="found"/>.</returns>
    public int OverlapSphere(Vector3 center, float radius, LayerMask layers, Span<Collider> found, bool withTriggers = false) =>
        Overlap(new Upright(center, 0, radius), layers, found, withTriggers);

    public int OverlapBox(Vector3 center, Vector3 extents, Quaternion rotation, LayerMask layers, Span<Collider> found, bool withTriggers = false) =>
        Overlap(new TurnedBox(center, extents, rotation), layers, found, withTriggers);

    internal void Note(Collider collider) => _noted.Add(collider);

    /// <summary>Takes over what has changed. Every question does it first.</summary>
    internal void Update()
    {
        for (int i = 0; i < _noted.Count; i++)
            _noted[i].Settle(_layers);
        _noted.Clear();
    }

    private bool CastFirst<TMover>(in TMover mover, in Cast cast, out CastHit hit) where TMover : struct, IMeets<Upright>, IMeets<TurnedBox>
    {
        hit = default;
        return Cast(mover, cast, new Span<CastHit>(ref hit)) > 0;
    }

    private int Cast<TMover>(in TMover mover, in Cast cast, Span<CastHit> found) where TMover : struct, IMeets<Upright>, IMeets<TurnedBox>
    {
        Queries++;
        Update();
        var hits = new CastHits(found, cast.Length);
        for (uint rest = cast.Layers.Bits; rest != 0; rest &= rest - 1)
        {
            LayerShapes layer = _layers[BitOperations.TrailingZeroCount(rest)];
            layer.Uprights.Cast(mover, cast, ref hits);
            layer.Boxes.Cast(mover, cast, ref hits);
        }
        return hits.Count;
    }

    private int Overlap<TMover>(in TMover shape, LayerMask layers, Span<Collider> found, bool withTriggers) where TMover : struct, IMeets<Upright>, IMeets<TurnedBox>
    {
        Queries++;
        Update();
        int count = 0;
        for (uint rest = layers.Bits; rest != 0; rest &= rest - 1)
        {
            LayerShapes layer = _layers[BitOperations.TrailingZeroCount(rest)];
            count = layer.Uprights.Overlap(shape, withTriggers, found, count);
            count = layer.Boxes.Overlap(shape, withTriggers, found, count);
        }
        return count;
    }
}
