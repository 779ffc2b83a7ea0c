namespace Orvane.Quellmark.Utils;

/// <summary>Lines in the world for whoever works on the game. Players never see them.</summary>
public static class DebugUtils
{
    static DebugUtils() => Statics.ResetWith(static () => IsOn = false);

    /// <summary>A developer scene switches it on.</summary>
    public static bool IsOn { get; set; }

    /// <summary>Shows the edges of a box for some seconds. No colour at all counts as white.</summary>
    public static void DrawBounds(Bounds box, Color color = default, float duration = 0)
    {
        if (!IsOn)
            return;
        var lines = new BoxLines { Corners = box.GetCorners(), Color = color == default ? Color.White : color };
        Game.Current.Scenes.Active.Add("Debug lines", o => o.Add(lines)).Destroy(after: MathF.Max(duration, 0.001f));
    }

    private sealed class BoxLines : Visual
    {
        private const float HalfWidth = 0.12f;

        public required Vector3[] Corners { get; init; }
        public required Color Color { get; init; }

        // Each bit of a corner's number is one axis: an edge leads to the corner with one more bit.
        public override void Draw(IDrawList list)
        {
            Vector3 viewer = Vector3.Cross(list.Right, list.Up);
            for (int from = 0; from < Corners.Length; from++)
            {
                for (int bit = 1; bit < Corners.Length; bit *= 2)
                {
                    if ((from & bit) == 0)
                        DrawLine(list, viewer, Corners[from], Corners[from | bit]);
                }
            }
        }

        private void DrawLine(IDrawList list, Vector3 viewer, Vector3 from, Vector3 to)
        {
            Vector3 across = Vector3.Cross(viewer, to - from);
            if (across.LengthSquared() < 1e-6f)
                return;                 // seen from its end
            list.Add(SpriteLayer.Spark, new Sprite
            {
                Shape = SpriteShape.Beam,
                Center = (from + to) / 2,
                AxisX = (to - from) / 2,
                AxisY = Vector3.Normalize(across) * HalfWidth,
                Intensity = 1,
                Bright = Color.Pack(),
                Dark = Color.Pack(),
            });
        }
    }
}
