namespace Engine;

/// <summary>Converts angles and directions to rotations. Angles are in degrees and applied as roll about z, pitch about x, yaw about y.</summary>
public static class Rotations
{
    public static Quaternion FromAngles(float x, float y, float z) => Quaternion.CreateFromYawPitchRoll(
        float.DegreesToRadians(y), float.DegreesToRadians(x), float.DegreesToRadians(z));

    public static Quaternion FromAngles(Vector3 angles) => FromAngles(angles.X, angles.Y, angles.Z);

    /// <summary>Returns the angles, each from 0 up to 360.</summary>
    public static Vector3 ToAngles(this Quaternion rotation)
    {
        Vector3 right = Vector3.Transform(Vector3.UnitX, rotation);
        Vector3 up = Vector3.Transform(Vector3.UnitY, rotation);
        Vector3 forward = Vector3.Transform(Vector3.UnitZ, rotation);
        float pitch = MathF.Atan2(-forward.Y, new Vector2(forward.X, forward.Z).Length());
        // For a vertical direction, yaw and roll have the same axis, so everything counts as yaw.
        (float yaw, float roll) = MathF.Abs(forward.Y) > 0.99999f
            ? (MathF.Atan2(-right.Z, right.X), 0)
            : (MathF.Atan2(forward.X, forward.Z), MathF.Atan2(right.Y, up.Y));
        return new Vector3(InFullCircle(pitch), InFullCircle(yaw), InFullCircle(roll));
    }

    /// <summary>Rotates z into this direction, with y as close to <paramref name="up"/> as possible.</summary>
    public static Quaternion LookRotation(Vector3 direction, Vector3 up)
    {
        Vector3 forward = Vector3.Normalize(direction);
        Vector3 right = Vector3.Cross(up, forward);
        if (right.Length() < 1e-5f)
            right = MathF.Abs(forward.X) < 0.9f ? Vector3.UnitX : Vector3.UnitZ;
        up = Vector3.Normalize(Vector3.Cross(forward, right));
        right = Vector3.Cross(up, forward);
        return Quaternion.CreateFromRotationMatrix(new Matrix4x4(
            right.X, right.Y, right.Z, 0,
            up.X, up.Y, up.Z, 0,
            forward.X, forward.Y, forward.Z, 0,
            0, 0, 0, 1));
    }

    /// <summary>Returns the shortest rotation from one direction to another, or no rotation if either is zero.</summary>
    public static Quaternion FromTo(Vector3 from, Vector3 to)
    {
        float lengths = MathF.Sqrt(from.LengthSquared() * to.LengthSquared());
        if (lengths < 1e-10f)
            return Quaternion.Identity;
        float cosine = Vector3.Dot(from, to) / lengths;
        if (cosine > -0.99999f)
            return Quaternion.Normalize(new Quaternion(Vector3.Cross(from, to) / lengths, 1 + cosine));
        // Opposite directions: any perpendicular axis will do.
        Vector3 axis = Vector3.Cross(from, MathF.Abs(from.X) < MathF.Abs(from.Y) ? Vector3.UnitX : Vector3.UnitY);
        return new Quaternion(Vector3.Normalize(axis), 0);
    }

    private static float InFullCircle(float radians)
    {
        float degrees = float.RadiansToDegrees(radians);
        return degrees < 0 ? degrees + 360 : degrees;
    }
}
