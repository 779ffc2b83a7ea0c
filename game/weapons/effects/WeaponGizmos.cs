/// <summary>Draws the real areas of weapons for one frame. Needs the developer lines and the setting for weapon ranges.</summary>
public static class WeaponGizmos
{
    private const int Segments = 16;

    /// <param name="center">Centre of the circle.</param>
    /// <param name="radius">In units.</param>
    /// <param name="color">Null: green.</param>
    public static void DrawCircle(Vector3 center, float radius, Color? color = null) => DrawSector(center, Vector3.UnitZ * radius, MathF.PI, color);

    /// <param name="tip">Start of the sector.</param>
    /// <param name="direction">Direction from the tip to the centre of the arc.</param>
    /// <param name="angle">Angle to each side, in radians.</param>
    /// <param name="color">Null: green.</param>
    public static void DrawSector(Vector3 tip, Vector3 direction, float angle, Color? color = null)
    {
        if (!DebugUtils.IsOn || !SettingsManager.Instance.GizmosState())
            return;
        Span<Vector3> points = stackalloc Vector3[Segments + 3];
        points[0] = points[^1] = tip;
        for (int i = 0; i <= Segments; i++)
            points[i + 1] = tip + Vector3.Transform(direction, Quaternion.CreateFromAxisAngle(Vector3.UnitY, angle * ((2f * i / Segments) - 1)));
        DebugUtils.DrawLine(points, color ?? Color.Rgb(0x00FF00), duration: 0);
    }
}
