namespace Engine.UI;

/// <summary>Where an area lies on the screen, in pixels from the lower left corner.</summary>
/// <param name="Pivot">Its pivot.</param>
/// <param name="Scale">Pixels for each of its units.</param>
/// <param name="Axis">Where its x axis points.</param>
internal readonly record struct Pose(Vector2 Pivot, Vector2 Scale, Vector2 Axis)
{
    public static Pose Of(Vector2 pivot, Vector2 scale, Quaternion rotation)
    {
        if (rotation.W == 1)
            return new Pose(pivot, scale, Vector2.UnitX);
        // Turned out of the screen's plane it becomes narrower.
        Vector3 x = Vector3.Transform(Vector3.UnitX, rotation), y = Vector3.Transform(Vector3.UnitY, rotation);
        var across = new Vector2(x.X, x.Y);
        float width = across.Length(), height = MathF.Sqrt((y.X * y.X) + (y.Y * y.Y));
        return new Pose(pivot, scale * new Vector2(width, height), width > 1e-4f ? across / width : Vector2.UnitX);
    }

    /// <summary>From units, seen from the pivot, to the screen.</summary>
    public Vector2 ToScreen(Vector2 local)
    {
        local *= Scale;
        return Pivot + new Vector2((local.X * Axis.X) - (local.Y * Axis.Y), (local.X * Axis.Y) + (local.Y * Axis.X));
    }

    /// <summary>What has shrunk to nothing has no inside: every point is far away from it.</summary>
    public Vector2 ToLocal(Vector2 screen)
    {
        screen -= Pivot;
        var turned = new Vector2((screen.X * Axis.X) + (screen.Y * Axis.Y), (screen.Y * Axis.X) - (screen.X * Axis.Y));
        return Scale.X * Scale.Y == 0 ? new Vector2(float.MaxValue) : turned / Scale;
    }
}
