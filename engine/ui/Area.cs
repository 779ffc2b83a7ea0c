namespace Engine.UI;

/// <summary>The rectangle of an interface element. Lengths are canvas units, y points up.</summary>
/// <remarks>
/// Its position is defined by two anchors (shares of the parent's rectangle), a pivot, a position and a size. Where the
/// anchors differ, the rectangle stretches with the parent, and <see cref="SizeDelta"/> is added to the stretched size.
/// A new area fills its parent. The object's <see cref="Transform"/> is always at the pivot, and moving the transform
/// moves the rectangle.
/// </remarks>
public sealed class Area : Component
{
    private Vector2 _anchorMin = Vector2.Zero;
    private Vector2 _anchorMax = Vector2.One;
    private Vector2 _pivot = new(0.5f);
    private Vector2 _anchoredPosition;
    private Vector2 _sizeDelta;
    private Vector2 _size;              // size at the last layout
    private Vector2 _placed;            // position at the last layout; differs from the transform's if other code has moved that
    private (Area? By, Vector2 Place) _given;       // set by a row, column or grid

    public Vector2 AnchorMin
    {
        get => _anchorMin;
        set => Set(ref _anchorMin, value);
    }

    public Vector2 AnchorMax
    {
        get => _anchorMax;
        set => Set(ref _anchorMax, value);
    }

    /// <summary>Point of the rectangle, as a share of its size, that the position refers to and that it scales and rotates around.</summary>
    public Vector2 Pivot
    {
        get => _pivot;
        set => Set(ref _pivot, value);
    }

    /// <summary>Position of the pivot relative to the anchors.</summary>
    public Vector2 AnchoredPosition
    {
        get
        {
            UpdateWithParents();
            return _anchoredPosition;
        }
        set => Set(ref _anchoredPosition, value);
    }

    /// <summary>Size, or the difference to the stretched size. In a row or column: the preferred size.</summary>
    public Vector2 SizeDelta
    {
        get => _sizeDelta;
        set => Set(ref _sizeDelta, value);
    }

    /// <summary>Lower left corner relative to the lower left anchor.</summary>
    public Vector2 OffsetMin
    {
        get => AnchoredPosition - (_sizeDelta * _pivot);
        set => SetOffsets(value, OffsetMax);
    }

    /// <summary>Upper right corner relative to the upper right anchor.</summary>
    public Vector2 OffsetMax
    {
        get => AnchoredPosition + (_sizeDelta * (Vector2.One - _pivot));
        set => SetOffsets(OffsetMin, value);
    }

    /// <summary>Share of the free space of a row or column.</summary>
    public float Grow { get; set; }

    /// <summary>Makes the size follow the content, such as a text or a column. The requested size is the minimum.</summary>
    public bool FitsContent { get; set; }

    /// <summary>Current size, including changes since the last frame.</summary>
    public Vector2 Size
    {
        get
        {
            UpdateWithParents();
            return _size;
        }
    }

    /// <summary>The rectangle in local units, relative to the pivot.</summary>
    public Rect Rect
    {
        get
        {
            UpdateWithParents();
            return LaidOutRect;
        }
    }

    /// <summary>Position and size on the screen, in pixels from the lower left corner of the window. Ignores rotation.</summary>
    /// <remarks>Also correct on a canvas in the world, where <see cref="GetWorldCorners"/> returns positions in the world.</remarks>
    public Rect ScreenRect
    {
        get
        {
            UpdateWithParents();
            Pose pose = Locate();
            return Rect.Around(pose.ToScreen(LaidOutRect.Center), _size * pose.Scale);
        }
    }

    // Size at the last layout, for code that runs after it.
    internal Vector2 LaidOutSize => _size;
    internal Rect LaidOutRect => new(-_size.X * _pivot.X, -_size.Y * _pivot.Y, _size.X, _size.Y);

    private Area? Above => Object.Parent?.Get<Area>();

    /// <summary>Writes the lower left, upper left, upper right and lower right corner. On a screen canvas these are pixels.</summary>
    public void GetWorldCorners(Span<Vector3> corners)
    {
        Rect rect = Rect;
        corners[0] = Transform.ToWorld(new Vector3(rect.Min, 0));
        corners[1] = Transform.ToWorld(new Vector3(rect.X, rect.Max.Y, 0));
        corners[2] = Transform.ToWorld(new Vector3(rect.Max, 0));
        corners[3] = Transform.ToWorld(new Vector3(rect.Max.X, rect.Y, 0));
    }

    /// <summary>Converts a point of the screen to local units, relative to the pivot.</summary>
    public Vector2 ToLocal(Vector2 screenPoint)
    {
        UpdateWithParents();
        return Locate().ToLocal(screenPoint);
    }

    /// <summary>Lays out this rectangle and everything below it now, instead of in the next frame.</summary>
    public void Relayout()
    {
        UpdateWithParents();
        LayOutBelow();
    }

    protected override void OnCreated() => UpdateWithParents();

    /// <summary>A pool may move the object before it is shown again, so its position has to be set anew.</summary>
    protected override void OnHidden() => _given = default;

    /// <summary>Returns the position on the screen.</summary>
    internal Pose Locate() => (Object.GetInParents<Canvas>()?.Root ?? throw new InvalidOperationException($"{Path} is on no canvas.")).Locate(this);

    /// <summary>Returns the preferred size in a row or column.</summary>
    internal Vector2 Measure()
    {
        Vector2 wanted = _sizeDelta;
        foreach (Component component in Object.Components)
        {
            if (component is IMeasured { IsEnabled: true } content)
                wanted = Vector2.Max(wanted, content.Measure());
        }
        return wanted;
    }

    /// <summary>Updates the rectangle from its anchors.</summary>
    internal void Arrange(Area? above)
    {
        Vector2 room = above?._size ?? Vector2.Zero;
        Vector2 stretch = _anchorMax - _anchorMin, own = _sizeDelta;
        if (FitsContent)
        {
            Vector2 content = Measure();
            own = new Vector2(stretch.X == 0 ? content.X : own.X, stretch.Y == 0 ? content.Y : own.Y);
        }
        _size = (room * stretch) + own;
        _given = default;

        Vector2 anchor = AnchorPoint(above);
        if (HasBeenMoved(out Vector2 local))
            _anchoredPosition = local - anchor;
        MoveTo(anchor + _anchoredPosition);
    }

    /// <summary>
    /// Sets the position from a row, column or grid. The rectangle is relative to the parent's upper left corner, y down.
    /// While that position stays the same, other code may move the object, for example to shake it.
    /// </summary>
    internal void Put(Area above, Rect rect)
    {
        _size = rect.Size;
        var position = new Vector2(
            rect.X + (_pivot.X * rect.Width) - (above._pivot.X * above._size.X),
            ((1 - above._pivot.Y) * above._size.Y) - rect.Y - ((1 - _pivot.Y) * rect.Height));
        if (_given.By == above && _given.Place == position)
            return;
        _given = (above, position);
        MoveTo(position);
    }

    /// <summary>Sets the size of a canvas, which the screen defines.</summary>
    internal void Span(Vector2 size)
    {
        _size = size;
        _placed = new Vector2(Transform.LocalPosition.X, Transform.LocalPosition.Y);
    }

    private void LayOutBelow()
    {
        Layout? layout = Object.Get<Layout>();
        layout?.Arrange(this);
        foreach (SceneObject child in Object.Children)
        {
            if (!child.CountsAsActive || child.Get<Area>() is not { } area)
                continue;
            if (layout is null)
                area.Arrange(this);
            area.LayOutBelow();
        }
    }

    private void Set(ref Vector2 field, Vector2 value)
    {
        if (!IsAttached)
        {
            field = value;
            return;
        }
        Area? above = Above;
        if (HasBeenMoved(out Vector2 local))
            _anchoredPosition = local - AnchorPoint(above);
        MoveTo(local);
        field = value;
        if (above?.Object.Get<Layout>() is null)
            Arrange(above);
    }

    private void SetOffsets(Vector2 min, Vector2 max)
    {
        SizeDelta = max - min;
        AnchoredPosition = min + (_sizeDelta * _pivot);
    }

    /// <summary>Updates this rectangle and all its parents.</summary>
    private void UpdateWithParents()
    {
        Area? above = Above;
        above?.UpdateWithParents();
        if (Object.Get<Canvas>() is { IsRoot: true } canvas)
            canvas.Fit(this);
        else if (above?.Object.Get<Layout>() is { } layout)
            layout.Arrange(above);
        else
            Arrange(above);
    }

    private Vector2 AnchorPoint(Area? above) => above is null ? Vector2.Zero
        : above._size * (_anchorMin + ((_anchorMax - _anchorMin) * _pivot) - above._pivot);

    private bool HasBeenMoved(out Vector2 local)
    {
        Vector3 position = Transform.LocalPosition;
        local = new Vector2(position.X, position.Y);
        return local != _placed;
    }

    private void MoveTo(Vector2 place)
    {
        _placed = place;
        Vector3 position = Transform.LocalPosition;
        if (place.X != position.X || place.Y != position.Y)
            Transform.LocalPosition = new Vector3(place, position.Z);
    }
}
