using System.Runtime.Intrinsics;

namespace Engine.Physics;

/// <summary>Shapes seen from above, as discs. Eight at a time are compared with the way of a cast: few are left to look at.</summary>
internal sealed class GroundPlan
{
    public const int Group = 8;

    private const float Tolerance = 0.01f;

    private float[] _x = [], _z = [], _radius = [];

    public void Resize(int length)
    {
        Array.Resize(ref _x, length);
        Array.Resize(ref _z, length);
        Array.Resize(ref _radius, length);
    }

    public void Put(int slot, Vector3 center, float radius) => (_x[slot], _z[slot], _radius[slot]) = (center.X, center.Z, radius + Tolerance);

    public void Move(int from, int to) => (_x[to], _z[to], _radius[to]) = (_x[from], _z[from], _radius[from]);

    /// <summary>One bit for each of the group's eight that the way may touch.</summary>
    /// <param name="first">The slot of the group's first.</param>
    /// <param name="from">Where the way begins.</param>
    /// <param name="direction">From there to its end.</param>
    /// <param name="radius">How far what moves reaches to its sides.</param>
    public uint FindBreadthFirst(int first, Vector3 from, Vector3 direction, float radius)
    {
        Vector256<float> x = Vector256.Create(_x, first) - Vector256.Create(from.X);
        Vector256<float> z = Vector256.Create(_z, first) - Vector256.Create(from.Z);
        float squared = (direction.X * direction.X) + (direction.Z * direction.Z);
        if (squared > 0)
        {
            // From each disc to the point of the way that is nearest to it.
            Vector256<float> part = ((x * direction.X) + (z * direction.Z)) * (1 / squared);
            part = Vector256.Min(Vector256.Max(part, Vector256<float>.Zero), Vector256<float>.One);
            x -= part * direction.X;
            z -= part * direction.Z;
        }
        Vector256<float> reach = Vector256.Create(_radius, first) + Vector256.Create(radius);
        return Vector256.LessThanOrEqual((x * x) + (z * z), reach * reach).ExtractMostSignificantBits();
    }
}
