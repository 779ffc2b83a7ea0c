namespace Orvane.Utils;

/// <summary>Initial velocities, interception points and rotated boxes in 3D. Downward gravity is negative.</summary>
public static class PhysicsUtils
{
    private const float Epsilon = 0.001f;

    /// <summary>Returns the initial velocity for a given speed. If the target is out of reach, returns the one that arrives after the fallback time.</summary>
    public static Vector3 CalculateVelocity(Vector3 from, Vector3 to, float gravity, float velocityMagnitude, float fallbackTimeDuration,
        bool minimizeTime = true) =>
        TryCalculateVelocity(from, to, gravity, velocityMagnitude, out Vector3 velocity, minimizeTime)
            ? velocity
            : CalculateVelocity(from, to, gravity, fallbackTimeDuration);

    public static bool TryCalculateVelocity(Vector3 from, Vector3 to, float gravity, float velocityMagnitude, out Vector3 velocity,
        bool minimizeTime = true)
    {
        (Vector2 start, Vector2 target) = From3D(from, to);
        bool canReach = Physics2D.TryGetVelocity(start, target, velocityMagnitude, new(0, gravity), minimizeTime, out Vector2 flat);
        velocity = To3DVelocity(flat, from, to);
        return canReach;
    }

    public static Vector3 CalculateVelocity(Vector3 from, Vector3 to, float gravity, float flyingTime)
    {
        (Vector2 start, Vector2 target) = From3D(from, to);
        return To3DVelocity(Physics2D.GetVelocity(start, target, flyingTime, new Vector2(0, gravity)), from, to);
    }

    public static Vector3 CalculateDisplacement(Vector3 v0, float t, Vector3 a) => (a * t * t / 2) + (v0 * t);

    /// <summary>Converts two points to coordinates in the vertical plane through both. The first one is the origin.</summary>
    public static (Vector2 Start, Vector2 Target) From3D(Vector3 from, Vector3 to) => (Vector2.Zero, new(Flat(to - from).Length(), to.Y - from.Y));

    public static Vector3 To3DVelocity(Vector2 velocity, Vector3 from, Vector3 to)
    {
        Vector2 direction = Flat(to - from).Normalized();
        return new(direction.X * velocity.X, velocity.Y, direction.Y * velocity.X);
    }

    /// <summary>Returns the time until a projectile can hit a target with constant velocity. 0 if it cannot, or if the target stands still.</summary>
    public static float FirstOrderInterceptTime(float shotSpeed, Vector3 targetRelativePosition, Vector3 targetRelativeVelocity)
    {
        float speedSquared = targetRelativeVelocity.LengthSquared();
        if (speedSquared < Epsilon)
            return 0;
        float a = speedSquared - (shotSpeed * shotSpeed);
        float b = 2 * Vector3.Dot(targetRelativePosition, targetRelativeVelocity);
        float c = targetRelativePosition.LengthSquared();
        if (MathF.Abs(a) < Epsilon)
            a = 0;
        if (!Math.SolveQuadraticEquation(new(a, b, c), out Vector2 times))
            return 0;
        (float sooner, float later) = (MathF.Min(times.X, times.Y), MathF.Max(times.X, times.Y));
        return sooner > 0 ? sooner : MathF.Max(0, later);
    }

    public static Vector3 FirstOrderIntercept(Vector3 shooterPosition, Vector3 shooterVelocity, float shotSpeed, Vector3 targetPosition, Vector3 targetVelocity)
    {
        Vector3 velocity = targetVelocity - shooterVelocity;
        return targetPosition + (velocity * FirstOrderInterceptTime(shotSpeed, targetPosition - shooterPosition, velocity));
    }

    /// <summary>Unlike the other overload, moves the target by its own velocity, not by the one relative to the shooter.</summary>
    public static Vector3 FirstOrderIntercept(Vector3 shooterPosition, Vector3 shooterVelocity, float shotSpeed, Vector3 targetPosition, Vector3 targetVelocity,
        Vector3 targetAcceleration)
    {
        float time = FirstOrderInterceptTime(shotSpeed, targetPosition - shooterPosition, targetVelocity - shooterVelocity);
        return targetPosition + CalculateDisplacement(targetVelocity, time, targetAcceleration);
    }

    /// <summary>Returns whether two rotated boxes overlap or touch. The sizes are full sizes.</summary>
    public static bool Intersects(Vector3 centerA, Vector3 sizeA, Quaternion rotationA, Vector3 centerB, Vector3 sizeB, Quaternion rotationB)
    {
        var a = new Box(centerA, sizeA, rotationA);
        var b = new Box(centerB, sizeB, rotationB);
        ReadOnlySpan<Vector3> edgesA = [a.N1, a.N2, a.N3];
        ReadOnlySpan<Vector3> edgesB = [b.N1, b.N2, b.N3];
        foreach (Vector3 edgeA in edgesA)
        {
            if (AreApart(a, b, edgeA))
                return false;
        }
        foreach (Vector3 edgeB in edgesB)
        {
            if (AreApart(a, b, edgeB))
                return false;
        }
        foreach (Vector3 edgeA in edgesA)
        {
            foreach (Vector3 edgeB in edgesB)
            {
                if (AreApart(a, b, Vector3.Cross(edgeA, edgeB)))
                    return false;
            }
        }
        return true;
    }

    private static Vector2 Flat(Vector3 v) => new(v.X, v.Z);

    /// <summary>Returns whether the projections on an axis are separate. Always false for the zero vector.</summary>
    private static bool AreApart(Box a, Box b, Vector3 axis)
    {
        (Vector2 first, Vector2 second) = (a.GetMinMax(axis), b.GetMinMax(axis));
        return first.X > second.Y || first.Y < second.X;
    }

    /// <summary>Rotated box: its centre and three half edges.</summary>
    private readonly struct Box(Vector3 center, Vector3 size, Quaternion rotation)
    {
        public Vector3 Pos { get; } = center;
        public Vector3 N1 { get; } = Vector3.Transform(Vector3.UnitX, rotation) * size.X / 2;
        public Vector3 N2 { get; } = Vector3.Transform(Vector3.UnitY, rotation) * size.Y / 2;
        public Vector3 N3 { get; } = Vector3.Transform(Vector3.UnitZ, rotation) * size.Z / 2;

        /// <summary>Returns the two ends of the box's projection on an axis.</summary>
        public Vector2 GetMinMax(Vector3 axis)
        {
            float center = Vector3.Dot(Pos, axis);
            float half = MathF.Abs(Vector3.Dot(N1, axis)) + MathF.Abs(Vector3.Dot(N2, axis)) + MathF.Abs(Vector3.Dot(N3, axis));
            return new(center - half, center + half);
        }
    }
}
