using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Engine.Render.Models;

/// <summary>Triangles for fast ray tests, in groups that are tested or skipped together.</summary>
internal sealed class Obstacles
{
    private const int Columns = 9;          // a vertex and its two edges
    private const int BallColumns = 6;      // position, radius, squared length of the tangent, index of the group

    private static readonly int s_size = Vector<float>.Count;

    private readonly Vector<float>[] _values;
    private readonly Ball[] _groups;

    /// <param name="corners">Three vertices per triangle.</param>
    public Obstacles(ReadOnlySpan<Vector3> corners)
    {
        int triangles = corners.Length / 3;
        _groups = new Ball[(triangles + s_size - 1) / s_size];
        _values = new Vector<float>[_groups.Length * Columns];
        Span<float> values = MemoryMarshal.Cast<Vector<float>, float>(_values.AsSpan());
        for (int i = 0; i < triangles; i++)
        {
            Vector3 a = corners[i * 3], b = corners[(i * 3) + 1] - a, c = corners[(i * 3) + 2] - a;
            int start = (i / s_size * Columns * s_size) + (i % s_size);
            for (int axis = 0; axis < 3; axis++)
                (values[start + (axis * s_size)], values[start + ((axis + 3) * s_size)], values[start + ((axis + 6) * s_size)]) = (a[axis], b[axis], c[axis]);
        }
        for (int i = 0; i < _groups.Length; i++)
            _groups[i] = Ball.Around(corners[(i * s_size * 3)..Math.Min(corners.Length, (i + 1) * s_size * 3)]);
    }

    /// <summary>Vectors that <see cref="FindNear"/> may need.</summary>
    public int BufferSize => (_groups.Length + s_size - 1) / s_size * BallColumns;

    /// <summary>Finds the groups that rays from a point may hit.</summary>
    /// <returns>The balls around them, relative to the point, in the used part of the buffer.</returns>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public ReadOnlySpan<Vector<float>> FindNear(Vector3 from, Vector3 normal, float reach, Span<Vector<float>> buffer)
    {
        Span<float> values = MemoryMarshal.Cast<Vector<float>, float>(buffer);
        int count = 0;
        for (int i = 0; i < _groups.Length; i++)
        {
            Vector3 away = _groups[i].Middle - from;
            float radius = _groups[i].Radius, limit = reach + radius, squared = away.LengthSquared();
            if (squared >= limit * limit || Vector3.Dot(away, normal) <= -radius)       // no ray goes behind the surface
                continue;
            int start = (count / s_size * BallColumns * s_size) + (count % s_size);
            (values[start], values[start + s_size], values[start + (2 * s_size)]) = (away.X, away.Y, away.Z);
            values[start + (3 * s_size)] = radius;
            values[start + (4 * s_size)] = squared - (radius * radius);
            values[start + (5 * s_size)] = i;
            count++;
        }
        int used = (count + s_size - 1) / s_size * BallColumns;
        for (; count % s_size > 0; count++)
            values[((used - 2) * s_size) + (count % s_size)] = float.PositiveInfinity;         // no ray hits the rest of the last vectors
        return buffer[..used];
    }

    /// <summary>Returns the nearest hit and its weight, or the max distance if nothing is hit.</summary>
    /// <remarks>A hit from behind means that the point is inside another part, which counts half.</remarks>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]      // loading is over before the run-time compiler would find out that it pays
    public (float Distance, float Weight) Hit(Vector3 from, Vector3 ray, float reach, ReadOnlySpan<Vector<float>> near)
    {
        (float Distance, float Weight) nearest = (reach, 1);
        Vector<float> rx = new(ray.X), ry = new(ray.Y), rz = new(ray.Z);
        for (int ball = 0; ball < near.Length; ball += BallColumns)
        {
            Vector<float> along = (near[ball] * rx) + (near[ball + 1] * ry) + (near[ball + 2] * rz), radius = near[ball + 3];
            Vector<int> isHit = Vector.GreaterThanOrEqual(along, -radius) & Vector.LessThanOrEqual(along - radius, new Vector<float>(nearest.Distance))
                & Vector.GreaterThanOrEqual(along * along, near[ball + 4]);
            for (uint hits = isHit.AsVector256().ExtractMostSignificantBits(); hits != 0; hits &= hits - 1)
            {
                int group = (int)near[ball + 5][BitOperations.TrailingZeroCount(hits)];
                (Vector<float> distances, Vector<float> weights) = Hit(_values.AsSpan(group * Columns, Columns), from, ray, nearest.Distance);
                if (!Vector.LessThanAny(distances, new Vector<float>(nearest.Distance)))
                    continue;
                for (int i = 0; i < s_size; i++)
                {
                    if (distances[i] < nearest.Distance)
                        nearest = (distances[i], weights[i]);
                }
            }
        }
        return nearest;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static (Vector<float> Distances, Vector<float> Weights) Hit(ReadOnlySpan<Vector<float>> v, Vector3 from, Vector3 ray, float reach)
    {
        Vector<float> rx = new(ray.X), ry = new(ray.Y), rz = new(ray.Z);
        Vector<float> sx = new Vector<float>(from.X) - v[0], sy = new Vector<float>(from.Y) - v[1], sz = new Vector<float>(from.Z) - v[2];
        Vector<float> bx = v[3], by = v[4], bz = v[5], cx = v[6], cy = v[7], cz = v[8];

        Vector<float> px = (ry * cz) - (rz * cy), py = (rz * cx) - (rx * cz), pz = (rx * cy) - (ry * cx);
        Vector<float> determinant = (bx * px) + (by * py) + (bz * pz);
        Vector<float> inverse = Vector<float>.One / determinant;
        Vector<float> u = ((sx * px) + (sy * py) + (sz * pz)) * inverse;
        Vector<float> qx = (sy * bz) - (sz * by), qy = (sz * bx) - (sx * bz), qz = (sx * by) - (sy * bx);
        Vector<float> w = ((rx * qx) + (ry * qy) + (rz * qz)) * inverse;
        Vector<float> distance = ((cx * qx) + (cy * qy) + (cz * qz)) * inverse;

        Vector<int> isHit = Vector.GreaterThan(Vector.Abs(determinant), new Vector<float>(1e-8f))
            & Vector.GreaterThanOrEqual(u, Vector<float>.Zero) & Vector.GreaterThanOrEqual(w, Vector<float>.Zero) & Vector.LessThanOrEqual(u + w, Vector<float>.One)
            & Vector.GreaterThan(distance, new Vector<float>(0.001f));
        return (Vector.ConditionalSelect(isHit, distance, new Vector<float>(reach)),
            Vector.ConditionalSelect(Vector.LessThan(determinant, Vector<float>.Zero), Vector<float>.One, new Vector<float>(0.55f)));
    }

    private readonly record struct Ball(Vector3 Middle, float Radius)
    {
        public static Ball Around(ReadOnlySpan<Vector3> points)
        {
            (Vector3 low, Vector3 high) = (points[0], points[0]);
            foreach (Vector3 point in points)
                (low, high) = (Vector3.Min(low, point), Vector3.Max(high, point));
            Vector3 middle = (low + high) / 2;
            float radius = 0;
            foreach (Vector3 point in points)
                radius = MathF.Max(radius, Vector3.Distance(point, middle));
            return new Ball(middle, radius);
        }
    }
}
