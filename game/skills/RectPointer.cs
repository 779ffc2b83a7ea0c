/// <summary>Four corners on the ground around the place where a skill may be cast.</summary>
public sealed class RectPointer : Component
{
    private const float Height = 12, Depth = 50;

    public required SceneObject leftTop { get; init; }
    public required SceneObject rightTop { get; init; }
    public required SceneObject leftBottom { get; init; }
    public required SceneObject rightBottom { get; init; }

    private Bounds _bounds;
    private Tween? _animator;

    /// <param name="rect">Counts from the ground in the middle of the screen; its y is the world's z.</param>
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
        (Vector3 min, Vector3 max) = (_bounds.Min, _bounds.Max);
        Transform.Position = _bounds.Center with { Y = Height };
        leftTop.Transform.Position = new Vector3(min.X, Height, max.Z);
        rightTop.Transform.Position = new Vector3(max.X, Height, max.Z);
        leftBottom.Transform.Position = new Vector3(min.X, Height, min.Z);
        rightBottom.Transform.Position = new Vector3(max.X, Height, min.Z);
    }

    public bool Contains(Vector3 worldPosition) => _bounds.Contains(worldPosition);

    /// <summary>Shakes: not there.</summary>
    public void Alert()
    {
        _animator?.Complete();
        _animator = this.PunchScale(new Vector3(0.1f), 0.5f).OnRealTime();
    }

    public void DestroyWhenIdle() => Object.Destroy();
}
