using Jitter2.Collision;

namespace Engine.Physics;

/// <summary>An upright capsule. Without a height it is a sphere, and without a radius a point.</summary>
/// <param name="Center">Centre of the capsule.</param>
/// <param name="Half">Distance from the centre to the centre of either round end.</param>
/// <param name="Radius">Radius of the capsule.</param>
internal readonly record struct UprightCapsule(Vector3 Center, float Half, float Radius) : ICastable<UprightCapsule>, ICastable<RotatedBox>
{
    private const float Thinnest = 1e-3f;

    public float GroundRadius => Radius;

    public Bounds Bounds => new(Center, new Vector3(Radius, Half + Radius, Radius));

    /// <summary>For the exact test against another shape, which needs a min radius.</summary>
    public Convex<SupportPrimitives.Capsule> Convex =>
        new(SupportPrimitives.CreateCapsule(MathF.Max(Radius, Thinnest), Half), Center, Quaternion.Identity, Bounds);

    /// <summary>Creates a capsule from its total height. A height below the diameter makes a sphere.</summary>
    public static UprightCapsule Of(Vector3 center, float radius, float height) => new(center, MathF.Max(0, (height / 2) - radius), radius);

    public Vector3 ClosestPoint(Vector3 point)
    {
        Vector3 axis = OnAxis(point.Y);
        Vector3 away = point - axis;
        float distance = away.Length();
        return distance <= Radius ? point : axis + (away * (Radius / distance));
    }

    public bool Overlaps(in UprightCapsule shape)
    {
        Vector3 apart = shape.Center - Center;
        float reach = Half + shape.Half;
        apart.Y -= MathF.Max(-reach, MathF.Min(apart.Y, reach));
        float radius = Radius + shape.Radius;
        return apart.LengthSquared() < radius * radius;
    }

    public bool Overlaps(in RotatedBox shape) => Half == 0
        ? Vector3.DistanceSquared(shape.ClosestPoint(Center), Center) < MathF.Max(Radius * Radius, float.Epsilon)
        : Convex.Overlaps(shape.Convex);

    public bool Hits(in UprightCapsule shape, Vector3 direction, float length, out CastHit hit)
    {
        float distance = DistanceTo(shape, direction);
        if (distance > length)
        {
            hit = default;
            return false;
        }

        // Where their heights overlap, the contact lies in the middle of the overlap.
        Vector3 center = Center + (direction * distance);
        Vector3 axis = shape.Center with { Y = (shape.OnAxis(center.Y - Half).Y + shape.OnAxis(center.Y + Half).Y) / 2 };
        Vector3 away = (this with { Center = center }).OnAxis(axis.Y) - axis;
        Vector3 normal = away.LengthSquared() > 1e-10f ? Vector3.Normalize(away) : -direction;
        hit = new CastHit(axis + (normal * shape.Radius), normal, distance, null);
        return true;
    }

    public bool Hits(in RotatedBox shape, Vector3 direction, float length, out CastHit hit) => Radius + Half == 0
        ? shape.IsHitBy(Center, direction, length, out hit)
        : Convex.Hits(shape.Convex, direction, length, out hit);

    /// <summary>Returns the distance to the contact. Infinite if there is none or they overlap already.</summary>
    private float DistanceTo(in UprightCapsule shape, Vector3 direction)
    {
        // The cast is replaced by that of a point against a shape that is larger by the radius of the moving one.
        float half = Half + shape.Half, radius = Radius + shape.Radius;
        Vector3 from = Center - shape.Center;

        // First the cylinder, without its ends. Measured from the path's nearest point to the axis, which is precise at any distance.
        float level = (direction.X * direction.X) + (direction.Z * direction.Z);
        bool isVertical = level < 1e-12f;
        float nearest = isVertical ? 0 : -((from.X * direction.X) + (from.Z * direction.Z)) / level;
        float x = from.X + (direction.X * nearest), z = from.Z + (direction.Z * nearest);
        float depth = (radius * radius) - (x * x) - (z * z);
        if (depth <= 0)
            return float.PositiveInfinity;

        float height = from.Y;
        if (!isVertical)
        {
            float distance = nearest - MathF.Sqrt(depth / level);
            height += direction.Y * distance;
            if (MathF.Abs(height) <= half)
                return distance >= 0 ? distance : float.PositiveInfinity;
        }

        // The path passes above or below the cylinder, so it can only hit the round end on that side.
        from.Y -= MathF.CopySign(half, height);
        nearest = -Vector3.Dot(from, direction);
        depth = (radius * radius) - (from + (direction * nearest)).LengthSquared();
        float entry = depth > 0 ? nearest - MathF.Sqrt(depth) : -1;
        return entry >= 0 ? entry : float.PositiveInfinity;
    }

    /// <summary>Returns the nearest point of the axis.</summary>
    private Vector3 OnAxis(float height) => Center with { Y = MathF.Max(Center.Y - Half, MathF.Min(height, Center.Y + Half)) };
}
