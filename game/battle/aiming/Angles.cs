/// <summary>Angles between directions, in degrees.</summary>
public static class Angles
{
    private const float NearlyNothing = 1e-15f;

    /// <summary>The angle from one direction to another. About an axis that points up, clockwise seen from above is positive.</summary>
    public static float Signed(Vector3 from, Vector3 to, Vector3 axis)
    {
        float lengths = MathF.Sqrt(from.LengthSquared() * to.LengthSquared());
        if (lengths < NearlyNothing)
            return 0;
        float angle = float.RadiansToDegrees(MathF.Acos(Math.Clamp(Vector3.Dot(from, to) / lengths, -1, 1)));
        return Vector3.Dot(axis, Vector3.Cross(from, to)) < 0 ? -angle : angle;
    }

    /// <summary>What is left of a direction when it may not go along the axis; zero when nothing is.</summary>
    public static Vector3 Flatten(Vector3 direction, Vector3 axis) => (direction - (Vector3.Dot(direction, axis) * axis)).Normalized();
}
