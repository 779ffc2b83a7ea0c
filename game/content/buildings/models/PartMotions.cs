/// <summary>Slow movements for parts of buildings. Speeds are in rounds a second.</summary>
public static class PartMotions
{
    /// <summary>Turns about the vertical axis.</summary>
    public static PartMotion Spin(float speed, float phase = 0) => (pose, part, seconds) => pose.Set(part, 0, ((seconds * speed) + phase) % 1 * 360);

    /// <summary>Turns about any axis.</summary>
    public static PartMotion Turn(Vector3 axis, float speed) =>
        (pose, part, seconds) => pose.Turn[part] = Quaternion.CreateFromAxisAngle(axis, seconds * speed % 1 * MathF.Tau);

    /// <param name="speed">Swings a second.</param>
    /// <param name="pitch">In degrees to each side.</param>
    /// <param name="yaw">In degrees to each side.</param>
    /// <param name="phase">Part of a swing that it is ahead.</param>
    public static PartMotion Sway(float speed, float pitch, float yaw, float phase = 0) => (pose, part, seconds) =>
    {
        float swing = Wave(seconds, speed, phase);
        pose.Set(part, pitch * swing, yaw * swing);
    };

    /// <summary>Moves back and forth around its position.</summary>
    public static PartMotion Shuttle(Vector3 distance, float speed, float phase = 0) =>
        (pose, part, seconds) => pose.Shift[part] = distance * Wave(seconds, speed, phase);

    /// <summary>Travels along a line, vanishes at its end and begins again.</summary>
    public static PartMotion Travel(Vector3 distance, float speed, float phase) => (pose, part, seconds) =>
    {
        float done = ((seconds * speed) + phase) % 1;
        pose.Shift[part] = distance * done;
        pose.Size[part] = Math.Clamp(MathF.Min(done, 1 - done) * 12, 0.01f, 1);
    };

    private static float Wave(float seconds, float speed, float phase) => MathF.Sin(((seconds * speed) + phase) % 1 * MathF.Tau);
}
