using Jitter2.Collision;
using Jitter2.LinearMath;

namespace Engine.Physics;

/// <summary>Adapts a shape to the physics library's exact tests. One test takes about 5 µs, which is fine for the few boxes.</summary>
internal readonly struct Convex<TSupport>(TSupport support, Vector3 center, Quaternion rotation, Bounds bounds)
    where TSupport : struct, ISupportMappable
{
    private readonly TSupport _support = support;
    private readonly JVector _center = center.ToJitter();
    private readonly JQuaternion _rotation = rotation.ToJitter();
    private readonly Bounds _bounds = bounds;

    public bool Overlaps<TOther>(in Convex<TOther> other) where TOther : struct, ISupportMappable =>
        _bounds.Overlaps(other._bounds)
        && NarrowPhase.Overlap(_support, other._support, _rotation, other._rotation, _center, other._center);

    public bool Hits<TOther>(in Convex<TOther> other, Vector3 direction, float length, out CastHit hit) where TOther : struct, ISupportMappable
    {
        hit = default;
        // Not farther than the far side of the other shape, because the test loses precision with the distance.
        float farthest = (other._bounds.Center - _bounds.Center).Length() + other._bounds.Extents.Length() + _bounds.Extents.Length();
        Vector3 translation = direction * MathF.Min(length, farthest);
        Bounds end = _bounds with { Center = _bounds.Center + translation };
        if (translation == default || !_bounds.Including(end).Overlaps(other._bounds))
            return false;

        bool isHit = NarrowPhase.Sweep(_support, other._support, _rotation, other._rotation, _center, other._center,
            translation.ToJitter(), JVector.Zero, out _, out JVector point, out JVector normal, out float part);
        if (!isHit || part > 1 || normal == JVector.Zero)
            return false;
        hit = new CastHit(point.ToNumerics(), -normal.ToNumerics(), part * translation.Length(), null);
        return true;
    }
}
