using System.Runtime.Intrinsics;

namespace Engine.Physics;

/// <summary>Top view of the shapes, as circles. Finds the few that a cast can hit by testing eight at a time.</summary>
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

    /// <summary>Returns one bit for each of eight circles that the path may touch.</summary>
    /// <param name="first">Slot of the first of the eight circles.</param>
    /// <param name="from">Start of the path.</param>
    /// <param name="direction">From the start to the end of the path.</param>
    /// <param name="radius">Radius of the moving shape.</param>
    public uint FindNear(int first, Vector3 from, Vector3 direction, float radius)
    {
        Vector256<float> x = Vector256.Create(_x, first) - Vector256.Create(from.X);
        Vector256<float> z = Vector256.Create(_z, first) - Vector256.Create(from.Z);
        float squared = (direction.X * direction.X) + (direction.Z * direction.Z);
        if (squared > 0)
        {
            // From each circle to the nearest point of the path.
            Vector256<float> part = ((x * direction.X) + (z * direction.Z)) * (1 / squared);
            part = Vector256.Min(Vector256.Max(part, Vector256<float>.Zero), Vector256<float>.One);
            x -= part * direction.X;
            z -= part * direction.Z;
        }
        Vector256<float> reach = Vector256.Create(_radius, first) + Vector256.Create(radius);
        return Vector256.LessThanOrEqual((x * x) + (z * z), reach * reach).ExtractMostSignificantBits();
    }
}
