/// <summary>Distances from the parent's edges, and further properties of interface areas.</summary>
public static class RectTransformExtentions
{
    public static void SetLeft(this Area area, float left) => area.OffsetMin = area.OffsetMin with { X = left };

    public static void SetRight(this Area area, float right) => area.OffsetMax = area.OffsetMax with { X = -right };

    public static void SetTop(this Area area, float top) => area.OffsetMax = area.OffsetMax with { Y = -top };

    public static void SetBottom(this Area area, float bottom) => area.OffsetMin = area.OffsetMin with { Y = bottom };

    public static void ResetRect(this Area area)
    {
        area.AnchoredPosition = Vector2.Zero;
        area.Transform.LocalScale = Vector3.One;
    }

    public static void FillEntireParent(this Area area)
    {
        area.AnchorMin = Vector2.Zero;
        area.AnchorMax = Vector2.One;
        area.OffsetMin = area.OffsetMax = Vector2.Zero;
    }

    public static void ResetAnchorsAndPivot(this Area area) => area.AnchorMin = area.AnchorMax = area.Pivot = new Vector2(0.5f);

    public static void CopyRectOptions(this Area area, Area source)
    {
        area.AnchorMin = source.AnchorMin;
        area.AnchorMax = source.AnchorMax;
        area.Pivot = source.Pivot;
        area.AnchoredPosition = source.AnchoredPosition;
        area.Transform.LocalPosition = area.Transform.LocalPosition with { Z = source.Transform.LocalPosition.Z };
    }

    /// <summary>Updates the layout immediately instead of in the next frame.</summary>
    public static void ForceRebuildRect(this Area area) => area.Relayout();

    /// <param name="area">Area to check.</param>
    /// <param name="camera">Camera of the canvas. Null for a canvas that covers the screen.</param>
    public static int CountCornersVisibleFrom(this Area area, Camera? camera)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        area.GetWorldCorners(corners);
        var screen = new Rect(0, 0, Game.Current.Window.Width, Game.Current.Window.Height);
        int count = 0;
        foreach (Vector3 corner in corners)
            count += screen.Contains(camera.Exists() ? camera.ToScreen(corner) : new Vector2(corner.X, corner.Y)) ? 1 : 0;
        return count;
    }

    public static bool IsFullyVisibleFrom(this Area area, Camera? camera = null) => area.Object.IsActive && area.CountCornersVisibleFrom(camera) == 4;

    public static bool IsVisibleFrom(this Area area, Camera? camera = null) => area.Object.IsActive && area.CountCornersVisibleFrom(camera) > 0;
}
