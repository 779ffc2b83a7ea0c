namespace Engine.UI;

/// <summary>Extension methods that position an interface element in the same expression that creates it.</summary>
public static class Placing
{
    /// <summary>
    /// Gives the element a fixed size at a corner, an edge or the middle of its parent. x and y are distances inwards;
    /// from the middle, to the right and up.
    /// </summary>
    public static T At<T>(this T element, Side side, float x, float y, float width, float height) where T : EngineObject
    {
        Vector2 anchor = side.ToPoint(), size = new(width, height);
        var corner = new Vector2(anchor.X == 1 ? -x : x, anchor.Y == 1 ? -y : y);
        // Scales and rotates around the centre. If the size follows the content, the anchored side stays fixed instead.
        Vector2 pivot = element.ToArea().FitsContent ? anchor : new Vector2(0.5f);
        return element.Place(anchor, anchor, pivot, corner + (size * (pivot - anchor)), size);
    }

    /// <summary>Makes the element as large as its parent, minus these margins.</summary>
    public static T Fill<T>(this T element, float left = 0, float top = 0, float right = 0, float bottom = 0) where T : EngineObject =>
        element.Stretch(Vector2.Zero, Vector2.One, new Vector2(left, bottom), new Vector2(-right, -top));

    /// <summary>Stretches the element over the width of its parent, with a fixed height at the top, middle or bottom.</summary>
    public static T Wide<T>(this T element, Side side, float y, float height, float left = 0, float right = 0) where T : EngineObject
    {
        float at = side.ToPoint().Y, low = at == 1 ? -y - height : at == 0 ? y : y - (height / 2);
        return element.Stretch(new Vector2(0, at), new Vector2(1, at), new Vector2(left, low), new Vector2(-right, low + height));
    }

    /// <summary>Stretches the element over the height of its parent, with a fixed width at the left, middle or right.</summary>
    public static T Tall<T>(this T element, Side side, float x, float width, float top = 0, float bottom = 0) where T : EngineObject
    {
        float at = side.ToPoint().X, low = at == 1 ? -x - width : at == 0 ? x : x - (width / 2);
        return element.Stretch(new Vector2(at, 0), new Vector2(at, 1), new Vector2(low, bottom), new Vector2(low + width, -top));
    }

    /// <summary>Sets the size in a row or column, and the share of its free space. Across the row or column, 0 fills it.</summary>
    public static T Sized<T>(this T element, float width = 0, float height = 0, float grow = 0) where T : EngineObject
    {
        Area area = element.ToArea();
        area.SizeDelta = new Vector2(width, height);
        area.Grow = grow;
        return element;
    }

    /// <summary>Makes the size follow the content. Call this before <see cref="At"/>.</summary>
    public static T Fitted<T>(this T element) where T : EngineObject
    {
        element.ToArea().FitsContent = true;
        return element;
    }

    public static T Named<T>(this T element, string name) where T : EngineObject
    {
        element.Object.Name = name;
        return element;
    }

    /// <summary>Disables the element, so that it is hidden until code enables it.</summary>
    public static T Hidden<T>(this T element) where T : EngineObject
    {
        element.Object.SetActive(false);
        return element;
    }

    private static Area ToArea(this EngineObject element)
    {
        SceneObject target = element.Object;
        return target.Get<Area>() ?? target.Add(new Area());
    }

    private static T Stretch<T>(this T element, Vector2 anchorMin, Vector2 anchorMax, Vector2 offsetMin, Vector2 offsetMax) where T : EngineObject =>
        element.Place(anchorMin, anchorMax, new Vector2(0.5f), (offsetMin + offsetMax) / 2, offsetMax - offsetMin);

    private static T Place<T>(this T element, Vector2 anchorMin, Vector2 anchorMax, Vector2 pivot, Vector2 position, Vector2 size) where T : EngineObject
    {
        Area area = element.ToArea();
        area.AnchorMin = anchorMin;
        area.AnchorMax = anchorMax;
        area.Pivot = pivot;
        area.AnchoredPosition = position;
        area.SizeDelta = size;
        return element;
    }
}
