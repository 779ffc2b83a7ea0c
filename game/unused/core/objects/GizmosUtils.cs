namespace Orvane.Quellmark.Utils;

public static class GizmosUtils
{
    /// <summary>Does nothing. Developer scenes use <see cref="DebugUtils"/>.</summary>
    public static void DrawArrow(Vector3 from, Vector3 to, float lineWidth, Color color) { }
}
