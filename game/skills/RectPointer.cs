/// <summary>Marks the area where a skill can be cast with four corners on the ground.</summary>
public sealed class RectPointer : Component
{
    private const float Height = 12, Depth = 50;

    public required SceneObject leftTop { get; init; }
    public required SceneObject rightTop { get; init; }
    public required SceneObject leftBottom { get; init; }
    public required SceneObject rightBottom { get; init; }

    /// <summary>Line of the corners while the player aims into the area.</summary>
    public required Brush Inside { get; init; }

    /// <summary>Line of the corners while the player aims at a point outside.</summary>
    public required Brush Outside { get; init; }

    private Bounds _bounds;
    private Tween? _animator;

    /// <summary>Converts an area to world space.</summary>
    /// <param name="rect">Relative to the ground at the screen's centre. Its y is the world's z.</param>
    public static Bounds RectToBounds(Rect rect)
    {
        if (!ScreenManager.Instance.Exists())
            return default;
        Vector3 middle = ScreenManager.Instance.MidCenter();
        return new Bounds(new Vector3(rect.Center.X + middle.X, Height, rect.Center.Y + middle.Z), new Vector3(rect.Width / 2, Depth, rect.Height / 2));
    }

    /// <inheritdoc cref="RectToBounds"/>
    public void Show(Rect rect)
    {
        _bounds = RectToBounds(rect);
        Vector3 min = _bounds.Min;
        Vector3 max = _bounds.Max;
        Transform.Position = _bounds.Center with { Y = Height };
        leftTop.Transform.Position = new Vector3(min.X, Height, max.Z);
        rightTop.Transform.Position = new Vector3(max.X, Height, max.Z);
        leftBottom.Transform.Position = new Vector3(min.X, Height, min.Z);
        rightBottom.Transform.Position = new Vector3(max.X, Height, min.Z);
    }

    public bool Contains(Vector3 worldPosition) => _bounds.Contains(worldPosition);

    /// <summary>Shows by the colour of the corners whether the skill can be cast at a position.</summary>
    public void ShowAim(Vector3 worldPosition)
    {
        Brush brush = Contains(worldPosition) ? Inside : Outside;
        foreach (SceneObject corner in (ReadOnlySpan<SceneObject>)[leftTop, rightTop, leftBottom, rightBottom])
            corner.Get<Line>()!.Brush = brush;
    }

    /// <summary>Shakes the marker to show that the chosen point is outside.</summary>
    public void Alert()
    {
        _animator?.Complete();
        _animator = this.PunchScale(new Vector3(0.1f), 0.5f).OnRealTime();
    }

    public void DestroyWhenIdle() => Object.Destroy();
}
