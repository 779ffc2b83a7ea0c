/// <summary>Slow movements for parts of buildings. Speeds are in cycles per second.</summary>
public static class PartMotions
{
    /// <summary>Rotates around the vertical axis.</summary>
    public static PartMotion Spin(float speed, float phase = 0) => (pose, part, seconds) => pose.Set(part, 0, ((seconds * speed) + phase) % 1 * 360);

    /// <summary>Rotates around any axis.</summary>
    public static PartMotion Turn(Vector3 axis, float speed) =>
        (pose, part, seconds) => pose.Turn[part] = Quaternion.CreateFromAxisAngle(axis, seconds * speed % 1 * MathF.Tau);

    /// <param name="speed">Cycles per second.</param>
    /// <param name="pitch">Max angle to each side, in degrees.</param>
    /// <param name="yaw">Max angle to each side, in degrees.</param>
    /// <param name="phase">Start time, as a share of a cycle.</param>
    public static PartMotion Sway(float speed, float pitch, float yaw, float phase = 0) => (pose, part, seconds) =>
    {
        float swing = Wave(seconds, speed, phase);
        pose.Set(part, pitch * swing, yaw * swing);
    };

    /// <summary>Moves back and forth around the initial position.</summary>
    public static PartMotion Shuttle(Vector3 distance, float speed, float phase = 0) =>
        (pose, part, seconds) => pose.Shift[part] = distance * Wave(seconds, speed, phase);

    /// <summary>Moves along a line, disappears at its end and starts again.</summary>
    public static PartMotion Travel(Vector3 distance, float speed, float phase) => (pose, part, seconds) =>
    {
        float done = ((seconds * speed) + phase) % 1;
        pose.Shift[part] = distance * done;
        pose.Size[part] = Math.Clamp(MathF.Min(done, 1 - done) * 12, 0.01f, 1);
    };

    private static float Wave(float seconds, float speed, float phase) => MathF.Sin(((seconds * speed) + phase) % 1 * MathF.Tau);
}
