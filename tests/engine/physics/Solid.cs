namespace Engine.Tests.Physics;

/// <summary>Box, sphere or upright capsule whose distances are calculated without the engine's queries.</summary>
/// <param name="Extents">Half the size of a box. For a capsule, only half the height of its straight part. 0 for a sphere.</param>
/// <param name="Rotation">Rotation of a box.</param>
/// <param name="Radius">Radius of a sphere or capsule. 0 for a box.</param>
internal readonly record struct Solid(Vector3 Center, Vector3 Extents, Quaternion Rotation, float Radius)
{
    /// <summary>Returns the distance that this shape can move before it touches the other, or infinity. Repeatedly moves by the remaining gap.</summary>
    public float DistanceTo(Solid other, Vector3 direction, float length)
    {
        float distance = 0;
        for (int i = 0; i < 2000 && distance <= length; i++)
        {
            float gap = (this with { Center = Center + (direction * distance) }).GapTo(other);
            if (gap < 1e-4f)
                return distance;
            distance += gap;
        }
        return float.PositiveInfinity;
    }

    /// <summary>Distance between the surfaces. Between two boxes it can be too small, but is 0 only if they touch.</summary>
    public float GapTo(Solid other) =>
        Radius > 0 ? LineGap(this, other)
        : other.Radius > 0 ? LineGap(other, this)
        : MathF.Max(0, SeparatingGap(other));

    public Vector3 ClosestPoint(Vector3 point)
    {
        Vector3 inner = Vector3.Transform(point - Center, Quaternion.Conjugate(Rotation));
        return Center + Vector3.Transform(Vector3.Clamp(inner, -Extents, Extents), Rotation);
    }

    /// <summary>The distance from a line to a convex shape has one minimum along the line, which a ternary search finds.</summary>
    private static float LineGap(Solid line, Solid other)
    {
        float low = -line.Extents.Y, high = line.Extents.Y;
        for (int i = 0; i < 40; i++)
        {
            float third = (high - low) / 3;
            if (At(low + third) < At(high - third))
                high -= third;
            else
                low += third;
        }
        return MathF.Max(0, At((low + high) / 2) - line.Radius - other.Radius);

        float At(float height)
        {
            Vector3 point = line.Center + new Vector3(0, height, 0);
            return Vector3.Distance(point, other.ClosestPoint(point));
        }
    }

    /// <summary>Largest gap along any axis that can separate two boxes.</summary>
    private float SeparatingGap(Solid other)
    {
        Vector3[] mine = Axes(), theirs = other.Axes();
        IEnumerable<Vector3> edges = mine.SelectMany(one => theirs.Select(two => Vector3.Cross(one, two))).Where(edge => edge.Length() > 1e-3f);
        Vector3 apart = other.Center - Center, extents = Extents;
        return mine.Concat(theirs).Concat(edges).Select(Vector3.Normalize)
            .Max(axis => MathF.Abs(Vector3.Dot(apart, axis)) - HalfWidth(mine, extents, axis) - HalfWidth(theirs, other.Extents, axis));
    }

    private Vector3[] Axes()
    {
        Quaternion rotation = Rotation;
        return [.. new[] { Vector3.UnitX, Vector3.UnitY, Vector3.UnitZ }.Select(axis => Vector3.Transform(axis, rotation))];
    }

    private static float HalfWidth(Vector3[] axes, Vector3 extents, Vector3 along) =>
        (MathF.Abs(Vector3.Dot(axes[0], along)) * extents.X) + (MathF.Abs(Vector3.Dot(axes[1], along)) * extents.Y) + (MathF.Abs(Vector3.Dot(axes[2], along)) * extents.Z);
}
