namespace Engine;

/// <summary>An axis-aligned box. The extents are half its size.</summary>
public readonly record struct Bounds(Vector3 Center, Vector3 Extents)
{
    public Vector3 Size => Extents * 2;
    public Vector3 Min => Center - Extents;
    public Vector3 Max => Center + Extents;

    public static Bounds FromCorners(Vector3 min, Vector3 max) => new((min + max) / 2, (max - min) / 2);

    /// <summary>Returns the smallest box that contains these points. Without points, an empty box at the origin.</summary>
    public static Bounds Around(IEnumerable<Vector3> points)
    {
        Bounds? all = null;
        foreach (Vector3 point in points)
            all = all?.Including(point) ?? new Bounds(point, Vector3.Zero);
        return all.GetValueOrDefault();
    }

    public bool Contains(Vector3 point) => ClosestPoint(point) == point;

    public bool Overlaps(Bounds other)
    {
        Vector3 gap = Vector3.Abs(Center - other.Center) - Extents - other.Extents;
        return gap is { X: <= 0, Y: <= 0, Z: <= 0 };
    }

    /// <summary>Returns the nearest point of the box, or the point itself if it is inside.</summary>
    public Vector3 ClosestPoint(Vector3 point) => Vector3.Max(Min, Vector3.Min(Max, point));

    /// <summary>Returns the box enlarged to contain a point.</summary>
    public Bounds Including(Vector3 point) => FromCorners(Vector3.Min(Min, point), Vector3.Max(Max, point));

    /// <summary>Returns the box enlarged to contain another box.</summary>
    public Bounds Including(Bounds other) => FromCorners(Vector3.Min(Min, other.Min), Vector3.Max(Max, other.Max));

    /// <summary>Converts a box in an object's local space to a box in the world that contains it.</summary>
    public Bounds Placed(Transform transform)
    {
        Vector3 extents = Extents * transform.Scale;
        Vector3 reach = Vector3.Abs(transform.Right * extents.X) + Vector3.Abs(transform.Up * extents.Y) + Vector3.Abs(transform.Forward * extents.Z);
        return new Bounds(transform.ToWorld(Center), reach);
    }
}
