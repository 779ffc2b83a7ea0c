namespace Orvane.Quellmark.Utils;

public static class GizmosUtils
{
    private const float HeadLength = 0.2f;

    /// <summary>For one frame, and as little for players as the other lines of <see cref="DebugUtils"/>.</summary>
    public static void DrawArrow(Vector3 from, Vector3 to, float lineWidth, Color color)
    {
        Vector3 back = (from - to) * HeadLength;
        Vector3 side = new Vector3(-back.Z, 0, back.X) / 2;
        DebugUtils.DrawLine([from, to, to + back + side, to, to + back - side], lineWidth, color, duration: 0);
    }
}
