namespace Orvane.Core.Tutorial;

/// <summary>A hand that taps on an object, or on a position of the screen. It has a canvas of its own.</summary>
public sealed class TutorialPointer : Component
{
    private const string HiddenByPredicate = "_visibilityPredcate";

    /// <summary>Pixels of the reference screen between the caption and the edges of the screen.</summary>
    private const float Margin = 24;

    /// <summary>Max distance of the fingertip from the middle of a control, in pixels of the reference screen.</summary>
    private static readonly Vector2 s_maxOffset = new(150);

    /// <summary>Parent of hand, effect and caption, at the position of the target.</summary>
    public required Area _contentHolder { get; init; }

    /// <summary>Picture of the hand; the pivot is the fingertip.</summary>
    public required Image handImage { get; init; }

    /// <summary>Shown while the hand is raised.</summary>
    public required Image fxImage { get; init; }

    public required Picture handUP { get; init; }
    public required Picture handDown { get; init; }

    /// <summary>Caption. Its parent is the background.</summary>
    public required Label _label { get; init; }

    /// <summary>Distance of the caption's middle from the fingertip.</summary>
    public required float CaptionDistance { get; init; }

    /// <summary>Seconds of real time between two changes of the hand.</summary>
    public float animationSpeed { get; set; } = 0.5f;

    private Canvas _canvas = null!;
    private Func<SceneObject, bool>? _visibilityPredcate;
    private SceneObject? _trackTransform;
    private bool _down;
    private double _timeToPass;

    /// <summary>The object that the pointer follows, or null.</summary>
    public SceneObject? Target => _trackTransform;

    public bool IsShown => !Hider.IsActive && !InternalCanvasHider.IsActive;

    /// <summary>Middle of the target on the screen, in pixels.</summary>
    public Vector2 Tip => _contentHolder.ScreenRect.Center;

    /// <summary>Hides the pointer while active. Other code may use ids of its own.</summary>
    public ActivationStack Hider { get; } = new();

    /// <summary>Hides only the canvas. The pointer continues to follow its target.</summary>
    private ActivationStack InternalCanvasHider { get; } = new();

    /// <summary>Follows an object.</summary>
    /// <param name="target">The object.</param>
    /// <param name="label">Caption, or null for none.</param>
    /// <param name="visibilityPredcate">The pointer is hidden while this returns false for the object.</param>
    public void Point(SceneObject target, string? label = null, Func<SceneObject, bool>? visibilityPredcate = null) =>
        Point(target, label, visibilityPredcate, Vector2.Zero);

    /// <summary>Stays at a position of the screen, which goes from (0, 0) at the lower left to (1, 1).</summary>
    public void Point(Vector2 viewportPosition, string? label = null) => Point(null, label, null, viewportPosition);

    public void Show() => Hider.TryDeactivate(InstanceId);

    public void Hide() => Hider.Activate(InstanceId);

    protected override void OnCreated()
    {
        _canvas = Object.Get<Canvas>()!;
        InternalCanvasHider.StateChanged += _ => ShowOrHideCanvas();
        Hider.StateChanged += isHidden =>
        {
            ShowOrHideCanvas();
            IsEnabled = !isHidden;
        };
    }

    protected override void OnUpdate()
    {
        if (_timeToPass >= Clock.RealNow)
            return;
        _timeToPass = Clock.RealNow + animationSpeed;
        handImage.Picture = _down ? handDown : handUP;
        fxImage.Object.SetActive(!_down);
        _down = !_down;

        if (_visibilityPredcate is null || !_trackTransform.Exists() || _visibilityPredcate(_trackTransform))
            InternalCanvasHider.TryDeactivate(HiddenByPredicate);
        else
            InternalCanvasHider.Activate(HiddenByPredicate);
    }

    protected override void OnLateUpdate() => Place();

    private void Point(SceneObject? target, string? label, Func<SceneObject, bool>? visibilityPredcate, Vector2 viewportPosition)
    {
        _visibilityPredcate = visibilityPredcate;
        _label.Text = label ?? "";
        _label.Object.Parent!.SetActive(!string.IsNullOrEmpty(label));
        _trackTransform = target;
        MoveTo(viewportPosition);
        Place();
        Show();
    }

    private void ShowOrHideCanvas() => _canvas.IsEnabled = IsShown;

    private void Place()
    {
        var window = new Vector2(Game.Current.Window.Width, Game.Current.Window.Height);
        Rect? place = ScreenPlace.Of(_trackTransform);
        if (place is { } target)
            MoveTo(target.Center / window);
        KeepOnScreen(place is { } control ? control.Size / window : Vector2.Zero);
    }

    private void MoveTo(Vector2 viewportPosition)
    {
        _contentHolder.AnchorMin = viewportPosition;
        _contentHolder.AnchorMax = viewportPosition;
        _contentHolder.AnchoredPosition = Vector2.Zero;
    }

    /// <summary>
    /// Keeps hand and caption on the screen. The caption is below the fingertip. The hand is at the lower right corner of a control, because in the
    /// middle it would hide the text. Each changes sides where it has no room.
    /// </summary>
    /// <param name="targetSize">Fraction of the screen.</param>
    private void KeepOnScreen(Vector2 targetSize)
    {
        Area plate = _label.Object.Parent!.Get<Area>()!;
        Vector2 screen = Object.Get<Area>()!.Size, tip = _contentHolder.AnchorMin * screen, margin = (plate.Size / 2) + new Vector2(Margin);
        bool isAbove = tip.Y < CaptionDistance + margin.Y;
        float x = Math.Clamp(tip.X, margin.X, MathF.Max(margin.X, screen.X - margin.X));
        plate.AnchoredPosition = new Vector2(x - tip.X, isAbove ? CaptionDistance : -CaptionDistance);

        Vector2 hand = handImage.Area.Size, offset = Vector2.Min(targetSize * screen / 2, s_maxOffset);
        bool isHandAbove = tip.Y - offset.Y < hand.Y * 0.87f;        // the rest of the picture is empty
        if (tip.X + offset.X + hand.X > screen.X)
            offset.X = -offset.X;
        if (!isHandAbove)
            offset.Y = -offset.Y;
        handImage.Transform.LocalRotation = isHandAbove ? Quaternion.CreateFromAxisAngle(Vector3.UnitZ, MathF.PI) : Quaternion.Identity;
        handImage.Area.AnchoredPosition = offset;
        fxImage.Area.AnchoredPosition = offset;
    }
}
