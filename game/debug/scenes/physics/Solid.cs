/// <summary>A shape for reckoning without the engine's queries: a box, or a line or point with a thickness.</summary>
/// <param name="Center">Its middle.</param>
/// <param name="Extents">Half its size. Of an upright line only the height, of a point nothing.</param>
/// <param name="Rotation">None for a line.</param>
/// <param name="Radius">The thickness of a line or point. A box has none.</param>
public readonly record struct Solid(Vector3 Center, Vector3 Extents, Quaternion Rotation, float Radius)
{
    /// <summary>How far it can go until it touches the other: by going as far as there is room, again and again.</summary>
    public float WayTo(Solid other, Vector3 direction, float length)
    {
        float way = 0;
        for (int i = 0; i < 2000 && way <= length; i++)
        {
            float gap = (this with { Center = Center + (direction * way) }).GapTo(other);
            if (gap < 1e-4f)
                return way;
            way += gap;
        }
        return float.PositiveInfinity;
    }

    /// <summary>The distance between their surfaces; between two boxes maybe less, but 0 only when they touch.</summary>
    public float GapTo(Solid other) =>
        Radius > 0 ? LineGap(this, other)
        : other.Radius > 0 ? LineGap(other, this)
        : MathF.Max(0, SeparatingGap(other));

    public Vector3 ClosestPoint(Vector3 point)
    {
        Vector3 inner = Vector3.Transform(point - Center, Quaternion.Conjugate(Rotation));
        return Center + Vector3.Transform(Vector3.Clamp(inner, -Extents, Extents), Rotation);
    }

    /// <summary>Along a line the distance to a convex shape has one lowest place: it is closed in on from both ends.</summary>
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

    /// <summary>The widest gap along any of the directions that can part two boxes.</summary>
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
