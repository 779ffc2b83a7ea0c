using Jitter2.Collision;

namespace Engine.Physics;

/// <summary>A box with any rotation.</summary>
internal readonly struct RotatedBox : ICastable<UprightCapsule>, ICastable<RotatedBox>
{
    private const float Thinnest = 1e-3f;

    /// <param name="center">Centre of the box.</param>
    /// <param name="extents">Half its size.</param>
    /// <param name="rotation">Rotation of the box.</param>
    public RotatedBox(Vector3 center, Vector3 extents, Quaternion rotation)
    {
        Center = center;
        Extents = Vector3.Max(Vector3.Abs(extents), new Vector3(Thinnest));
        Rotation = rotation;
        Bounds = new Bounds(center,
            Vector3.Abs(Vector3.Transform(Vector3.UnitX * Extents.X, rotation))
            + Vector3.Abs(Vector3.Transform(Vector3.UnitY * Extents.Y, rotation))
            + Vector3.Abs(Vector3.Transform(Vector3.UnitZ * Extents.Z, rotation)));
    }

    public Vector3 Center { get; }
    public Vector3 Extents { get; }
    public float GroundRadius => new Vector2(Bounds.Extents.X, Bounds.Extents.Z).Length();
    public Quaternion Rotation { get; }
    public Bounds Bounds { get; }

    /// <summary>For the exact test against another shape.</summary>
    public Convex<SupportPrimitives.Box> Convex => new(SupportPrimitives.CreateBox(Extents.ToJitter()), Center, Rotation, Bounds);

    public Vector3 ClosestPoint(Vector3 point)
    {
        Vector3 inner = ToInner(point - Center);
        Vector3 closest = Vector3.Max(-Extents, Vector3.Min(inner, Extents));
        return closest == inner ? point : Center + Vector3.Transform(closest, Rotation);
    }

    public bool Overlaps(in UprightCapsule shape) => shape.Overlaps(this);

    public bool Overlaps(in RotatedBox shape) => Convex.Overlaps(shape.Convex);

    public bool Hits(in UprightCapsule shape, Vector3 direction, float length, out CastHit hit) =>
        Convex.Hits(shape.Convex, direction, length, out hit);

    public bool Hits(in RotatedBox shape, Vector3 direction, float length, out CastHit hit) =>
        Convex.Hits(shape.Convex, direction, length, out hit);

    /// <summary>Casts a point along a direction against the box. No hit if it starts inside.</summary>
    public bool IsHitBy(Vector3 from, Vector3 direction, float length, out CastHit hit)
    {
        // The path crosses the slab between each pair of opposite faces. It is inside the box where all three intervals overlap.
        Vector3 start = ToInner(from - Center), path = ToInner(direction);
        float enter = -1, leave = length;
        Vector3 normal = default;
        for (int axis = 0; axis < 3; axis++)
        {
            float side = path[axis] > 0 ? -1 : 1;       // the face towards the start
            float near = ((side * Extents[axis]) - start[axis]) / path[axis];
            float far = ((-side * Extents[axis]) - start[axis]) / path[axis];
            if (path[axis] == 0)
                (near, far) = MathF.Abs(start[axis]) <= Extents[axis] ? (-1f, length) : (length, -1f);
            leave = MathF.Min(leave, far);
            if (near > enter)
            {
                enter = near;
                normal = default;
                normal[axis] = side;
            }
        }
        bool isHit = enter >= 0 && enter <= leave;
        hit = isHit ? new CastHit(from + (direction * enter), Vector3.Transform(normal, Rotation), enter, null) : default;
        return isHit;
    }

    private Vector3 ToInner(Vector3 outer) => Vector3.Transform(outer, Quaternion.Conjugate(Rotation));
}
