/// <summary>Angles between directions, in degrees.</summary>
public static class Angles
{
    private const float Epsilon = 1e-15f;

    /// <summary>Signed angle between two directions. With an axis that points up, clockwise seen from above is positive.</summary>
    public static float Signed(Vector3 from, Vector3 to, Vector3 axis)
    {
        float lengths = MathF.Sqrt(from.LengthSquared() * to.LengthSquared());
        if (lengths < Epsilon)
            return 0;
        float angle = float.RadiansToDegrees(MathF.Acos(Math.Clamp(Vector3.Dot(from, to) / lengths, -1, 1)));
        return Vector3.Dot(axis, Vector3.Cross(from, to)) < 0 ? -angle : angle;
    }

    /// <summary>Projects a direction on the plane perpendicular to an axis. Returns a unit vector, or zero if the direction is parallel to the axis.</summary>
    public static Vector3 ProjectOnPlane(Vector3 direction, Vector3 axis) => (direction - (Vector3.Dot(direction, axis) * axis)).Normalized();
}
