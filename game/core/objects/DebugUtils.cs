namespace Orvane.Quellmark.Utils;

/// <summary>Draws lines in the world for developers.</summary>
public static class DebugUtils
{
    /// <summary>Path along all edges of a box, as indices of <see cref="BoundsExtensions.GetCorners"/>.</summary>
    private static readonly int[] s_edges = [0, 1, 3, 2, 0, 4, 5, 1, 5, 7, 3, 7, 6, 2, 6, 4];

    static DebugUtils() => Statics.ResetWith(static () => IsOn = false);

    /// <summary>Enabled by developer scenes.</summary>
    public static bool IsOn { get; set; }

    /// <summary>Draws the edges of a box for some seconds, or for one frame if the duration is 0. The default colour is white.</summary>
    public static void DrawBounds(Bounds box, Color color = default, float duration = 0)
    {
        Vector3[] corners = box.GetCorners();
        DrawLine([.. s_edges.Select(corner => corners[corner])], color == default ? Color.White : color, duration);
    }

    internal static void DrawLine(ReadOnlySpan<Vector3> points, Color color, float duration)
    {
        if (!IsOn)
            return;
        var line = new Line { Brush = new Brush { Bright = color, Additive = 0 }, Width = 0.2f, Count = points.Length };
        for (int i = 0; i < points.Length; i++)
            line[i] = points[i];
        Game.Current.Scenes.Active.Add("Debug lines", o => o.Add(line)).Destroy(after: MathF.Max(duration, 0.001f));
    }
}
