/// <summary>Moves and zooms the map's camera within the map's bounds.</summary>
/// <remarks>Does nothing while another camera is active.</remarks>
public sealed class CameraDragMover : Component
{
    private const string ZoomKey = "zoom";

    /// <summary>Half height of the view above which the zones are not animated.</summary>
    private const float LastAnimatedSize = 101;

    /// <summary>Margin between the limits and the map's border, relative to the size of the view.</summary>
    private const float WidthShare = 1.2f, DepthShare = 1.5f;

    /// <summary>Pixels of a two-finger gesture that equal one wheel step.</summary>
    private const float WheelStep = 50;

    /// <summary>Min and max half height of the view.</summary>
    public RangedFloat CameraSize { get; init; } = (100, 200);

    /// <summary>Change of the half height per pixel between two fingers.</summary>
    public float ZoomSpeed { get; init; } = 10;

    public required VirtualCamera Camera { get; init; }
    public required DragHandler Drag { get; init; }

    /// <summary>Collider whose bounds are the map's size.</summary>
    public required Collider BoundsSource { get; init; }

    /// <summary>Distance between the limit while dragging and the limit after the release.</summary>
    public float BoundsLimits { get; init; } = 10;

    /// <summary>Smoothing time of the movement back to the limit, in seconds.</summary>
    public float BoundsBounceTime { get; init; } = 0.5f;

    private Bounds _extent;
    private Vector3 _dampSpeed;

    private static Vector2 Window => new(Game.Current.Window.Width, Game.Current.Window.Height);

    private Vector3 Center => GroundAt(Window / 2);

    /// <summary>Centres the view on a point.</summary>
    public void SetPosition(Vector3 position)
    {
        Vector3 forward = Camera.Transform.Forward;
        Vector3 onGround = position + (forward * ((GroundPlane.Height - position.Y) / forward.Y));
        Camera.Transform.Position += onGround - Center;
        _dampSpeed = default;
    }

    protected override void OnCreated()
    {
        _extent = BoundsSource.Bounds;
        Drag.Gesture += Follow;
        Drag.Scroll += Scroll;
        UntilRemoved(() =>
        {
            Drag.Gesture -= Follow;
            Drag.Scroll -= Scroll;
            MapZoneAnimator.AnimatorsDisabler.TryDeactivate(ZoomKey);           // the next map starts zoomed in
        });
    }

    protected override void OnLateUpdate()
    {
        if (!Camera.IsLeading)
            return;
        SpringBack(ToInside(BoundsLimits), Clock.Delta);
        Camera.FarClip = Vector3.Distance(Camera.Transform.Position, GroundAt(new Vector2(0, Window.Y))) + 1;
    }

    private Vector3 GroundAt(Vector2 screen) => Camera.ToGround(screen, GroundPlane.Height);

    private void Follow(MultitouchHandler.GestureEventArgs args)
    {
        if (!Camera.IsLeading)
            return;
        (Vector2 center, Vector2 moved) = (args.Gesture.Center, args.Gesture.CenterDelta);
        Zoom(args.Gesture.SizeDelta);
        Camera.Transform.Position += GroundAt(center - moved) - GroundAt(center);
        Camera.Transform.Position += ToInside(0);
    }

    private void Scroll(PointerEvent pointer)
    {
        if (!Camera.IsLeading)
            return;
        Zoom(pointer.Wheel * WheelStep);
        Camera.Transform.Position += ToInside(0);
    }

    private void Zoom(float sizeDelta)
    {
        if (sizeDelta == 0)
            return;
        Camera.HalfHeight = CameraSize.Clamp(Camera.HalfHeight - (ZoomSpeed * sizeDelta));
        if (Camera.HalfHeight > LastAnimatedSize)
            MapZoneAnimator.AnimatorsDisabler.Activate(ZoomKey);
        else
            MapZoneAnimator.AnimatorsDisabler.TryDeactivate(ZoomKey);
    }

    /// <summary>Returns half the size of the area in which the view's centre may move. Never negative.</summary>
    private Vector3 Limit(float margin)
    {
        float width = WidthShare * Camera.HalfWidth, depth = DepthShare * Camera.HalfHeight * Camera.Transform.Up.Z;
        return Vector3.Max(default, _extent.Extents - new Vector3(width + margin, 0, depth + margin));
    }

    /// <summary>Returns the shortest vector that moves the view's centre back inside the limits.</summary>
    private Vector3 ToInside(float margin)
    {
        Vector3 limit = Limit(margin), offset = Center - _extent.Center;
        return (Vector3.Clamp(offset, -limit, limit) - offset) with { Y = 0 };
    }

    /// <summary>Moves back with a critically damped spring, which does not overshoot.</summary>
    private void SpringBack(Vector3 way, float seconds)
    {
        float speed = 2 / BoundsBounceTime, rest = MathF.Exp(-speed * seconds);
        Vector3 step = (_dampSpeed - (speed * way)) * seconds;
        _dampSpeed = (_dampSpeed - (speed * step)) * rest;
        Camera.Transform.Position += way + ((step - way) * rest);
    }
}
