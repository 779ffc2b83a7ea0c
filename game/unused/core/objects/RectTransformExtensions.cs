namespace Orvane.Quellmark;

/// <summary>World rectangles of interface areas, and helpers for rectangles.</summary>
public static class RectTransformExtensions
{
    public static RectTransformDataWorld CopyData(this Area area) => new(area);

    public static TransformDataWorld CopyData(this Transform transform) => new(transform);

    /// <summary>Copies the transform. For two areas, also copies anchors and size. Does nothing if the source is null.</summary>
    public static void CopyPasteFrom(this SceneObject target, SceneObject? source)
    {
        if (!source.Exists())
            return;
        if (target.Get<Area>() is { } area && source.Get<Area>() is { } sourceArea)
            sourceArea.CopyData().PasteTo(area);
        else
            source.Transform.CopyData().PasteTo(target.Transform);
    }

    /// <summary>Returns the smallest axis-aligned rectangle that contains the area.</summary>
    public static Rect GetBoundingWorldRect(this Area area)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        area.GetWorldCorners(corners);
        (Vector3 min, Vector3 max) = (corners[0], corners[0]);
        foreach (Vector3 corner in corners)
            (min, max) = (Vector3.Min(min, corner), Vector3.Max(max, corner));
        return Rect.FromCorners(min.To2D(), max.To2D());
    }

    /// <summary>Returns the common rectangle of all areas that exist. Empty if there are none.</summary>
    public static Rect GetWorldRect(this IEnumerable<Area?> transforms)
    {
        ArgumentNullException.ThrowIfNull(transforms);
        Rect? all = null;
        foreach (Area? area in transforms)
        {
            if (area.Exists())
                all = all?.Encapsulate(area.GetBoundingWorldRect()) ?? area.GetBoundingWorldRect();
        }
        return all ?? default;
    }

    /// <summary>Returns the rectangle that the area would have without rotation and with a centred pivot.</summary>
    public static Rect GetWorldRectRotated(this Area area)
    {
        Vector2 size = area.Rect.Size * area.Transform.Scale.To2D();
        return new Rect(0, 0, size.X, size.Y).WithPosition(area.Transform.Position.To2D() - (size / 2));
    }

    public static Rect Encapsulate(this Rect rect, Rect other) => Rect.FromCorners(
        Vector2.Min(rect.Min, Vector2.Min(other.Min, other.Max)), Vector2.Max(rect.Max, Vector2.Max(other.Min, other.Max)));

    public static Rect WithPosition(this Rect rect, Vector2 position) => rect with { X = position.X, Y = position.Y };

    public static Rect WithPositionMod(this Rect rect, Func<Vector2, Vector2> modifier) => rect.WithPosition(modifier(rect.Min));

    public static Rect WithSize(this Rect rect, Vector2 size) => rect with { Width = size.X, Height = size.Y };

    public static Rect WithSizeMod(this Rect rect, Func<Vector3, Vector3> modifier) => rect.WithSize(modifier(rect.Size.To3D()).To2D());

    public static Rect WithSizeMul(this Rect rect, float factor) => rect.WithSize(rect.Size * factor);

    public static Rect WithSizeMulCenter(this Rect rect, float factor) => rect.WithSizeMulCenter(new Vector2(factor));

    public static Rect WithSizeMulCenter(this Rect rect, Vector2 factor) =>
        rect.WithSize(rect.Size * factor).WithPosition(rect.Min - (((rect.Size * factor) - rect.Size) / 2));

    public static float GetArea(this Vector2 size) => MathF.Abs(size.X * size.Y);

    public static float GetArea(this Rect rect) => rect.Size.GetArea();

    public static Vector2 RandomPositionInside(this Rect rect)
    {
        RandomNumbers random = Game.Current.Random;
        float x = rect.X + random.Range(Math.Min(rect.Width, 0), Math.Max(rect.Width, 0));
        return new Vector2(x, rect.Y + random.Range(Math.Min(rect.Height, 0), Math.Max(rect.Height, 0)));
    }
}
