namespace Orvane.Quellmark.Utils;

public static class GizmosUtils
{
    /// <summary>Draws nothing: the game has no editor to draw in. <see cref="DebugUtils"/> draws for developer scenes.</summary>
    public static void DrawArrow(Vector3 from, Vector3 to, float lineWidth, Color color) { }
}
