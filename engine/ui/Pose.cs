namespace Engine.UI;

/// <summary>Position of an area on the screen, in pixels from the lower left corner.</summary>
/// <param name="Pivot">Position of the pivot.</param>
/// <param name="Scale">Pixels per unit of the area.</param>
/// <param name="Axis">Direction of the x axis.</param>
internal readonly record struct Pose(Vector2 Pivot, Vector2 Scale, Vector2 Axis)
{
    public static Pose Of(Vector2 pivot, Vector2 scale, Quaternion rotation)
    {
        if (rotation.W == 1)
            return new Pose(pivot, scale, Vector2.UnitX);
        // Narrower if it is rotated out of the screen's plane.
        Vector3 x = Vector3.Transform(Vector3.UnitX, rotation), y = Vector3.Transform(Vector3.UnitY, rotation);
        var across = new Vector2(x.X, x.Y);
        float width = across.Length(), height = MathF.Sqrt((y.X * y.X) + (y.Y * y.Y));
        return new Pose(pivot, scale * new Vector2(width, height), width > 1e-4f ? across / width : Vector2.UnitX);
    }

    /// <summary>Converts local units, relative to the pivot, to a position on the screen.</summary>
    public Vector2 ToScreen(Vector2 local)
    {
        local *= Scale;
        return Pivot + new Vector2((local.X * Axis.X) - (local.Y * Axis.Y), (local.X * Axis.Y) + (local.Y * Axis.X));
    }

    /// <summary>A size of zero has no inside, so every point is reported as far away.</summary>
    public Vector2 ToLocal(Vector2 screen)
    {
        screen -= Pivot;
        var turned = new Vector2((screen.X * Axis.X) + (screen.Y * Axis.Y), (screen.Y * Axis.X) - (screen.X * Axis.Y));
        return Scale.X * Scale.Y == 0 ? new Vector2(float.MaxValue) : turned / Scale;
    }
}
