/// <summary>Dims the screen except for a hole around an object. A scene has at most one, which is inactive until it is shown.</summary>
public sealed class UICutoutImage : Graphic, IPointerClick
{
    private const float AnimationSeconds = 0.5f;

    /// <summary>Subtracted from a rectangular hole, as a share of the screen.</summary>
    private const float RectangleInset = 0.01f;

    private Tween? _animator;
    private Color _cachedColor;
    private float? _size;
    private float _flatness;            // difference between width and height of a circle, in pixels
    private Action? _waitsForClick;

    static UICutoutImage() => Statics.ResetWith(() => Instance = null);

    /// <summary>Instance in the active scene, or null.</summary>
    public static UICutoutImage? Instance { get; private set; }

    public CutoutShape cutoutShape { get; set; }

    /// <summary>Object around which the hole is drawn.</summary>
    public SceneObject? target { get; set; }

    /// <summary>If true, the hole gets the size of its target, if that is part of the interface.</summary>
    public bool useTargetDimensions { get; set; }

    /// <summary>Added to the size of the hole, as shares of the screen's width and height.</summary>
    public Vector2 padding { get; set; }

    /// <summary>Width of the hole's soft edge, as shares of the screen's width and height. The larger one is used.</summary>
    public Vector2 fraction { get; set; }

    /// <summary>Factor on the size of a circle.</summary>
    public float scale { get; set; } = 1;

    /// <summary>If true, the hole is shown in the first frame.</summary>
    public bool autoInit { get; init; }

    /// <summary>Center of the hole, in pixels from the lower left corner of the window.</summary>
    public Vector2 HoleCenter { get; private set; }

    /// <summary>Size of the hole as shares of the screen's width and height. A circle has only a width.</summary>
    public Vector2 HoleSize { get; private set; } = Vector2.UnitX;

    private static Vector2 Screen => new(Game.Current.Window.Width, Game.Current.Window.Height);

    public static void DefaultShow() => Instance?.Test();

    public static void FillEntireParent(Area rect) => rect.Fill();

    /// <summary>Draws an element above the dimming.</summary>
    public static void Lift(SceneObject element) => SetOrder(element, 5001);

    /// <summary>Shows the hole around the target that was set before.</summary>
    public void Test() => Show(target, CutoutShape.Circular);

    /// <param name="target">Object around which the hole is drawn.</param>
    /// <param name="cutoutShape">Shape of the hole.</param>
    /// <param name="size">Diameter of a circle as a share of the screen's width, for a target without a size on the screen.</param>
    public void Show(SceneObject? target, CutoutShape cutoutShape, float? size = null) => Show(target, cutoutShape, padding, fraction, scale, size);

    public void Show(SceneObject? target, CutoutShape cutoutShape, Vector2 padding, Vector2 fraction, float scaleFactor, float? size)
    {
        this.target = target;
        this.cutoutShape = cutoutShape;
        this.padding = padding;
        this.fraction = fraction;
        scale = scaleFactor;
        _size = size;
        Show();
    }

    public void Show()
    {
        _animator?.Kill();
        if (!target.Exists())
        {
            Game.Current.Log.Error("Cutout image has no target !!!");
            return;
        }
        Object.SetActive(true);
        Color = _cachedColor;
        Place(isAnimated: true);
    }

    /// <summary>Fades on real time, because a tutorial often goes on in slow motion.</summary>
    public void FadeOut()
    {
        CatchesPointer = false;
        _animator?.Kill();
        if (Object.IsActive)
            _animator = this.TweenAlpha(0, AnimationSeconds).OnRealTime().Then(() => Object.SetActive(false));
    }

    /// <summary>Waits, invisibly, for a click anywhere, and then shows the hole.</summary>
    public void ShowWhenClicked(SceneObject target, CutoutShape cutoutShape)
    {
        _animator?.Kill();
        _waitsForClick = () => Show(target, cutoutShape);
        Object.SetActive(true);
        Color = _cachedColor with { A = 0 };
        CatchesPointer = true;
    }

    /// <summary>Lifts an element above the dimming, so that it stays bright and can be clicked.</summary>
    public void Initialize(SceneObject clickableObject)
    {
        target = clickableObject;
        FillEntireParent(Area);
        SetOrder(Object, 5000);
        Lift(clickableObject);
    }

    private static void SetOrder(SceneObject element, int order)
    {
        Canvas canvas = element.Get<Canvas>() ?? element.Add(new Canvas());
        canvas.OverridesSorting = true;
        canvas.SortingLayer = "UI";
        canvas.SortingOrder = order;
    }

    void IPointerClick.OnPointerClick(PointerEvent pointer)
    {
        Action? action = _waitsForClick;
        _waitsForClick = null;
        action?.Invoke();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Instance = this;
        _cachedColor = Color;
        Object.SetActive(false);
    }

    protected override void OnShown()
    {
        Game.Current.Window.Resized += OnResized;
        UntilHidden(() => Game.Current.Window.Resized -= OnResized);
    }

    protected override void OnFirstFrame()
    {
        if (autoInit)
            Show();
    }

    protected override void OnRemoved()
    {
        if (Instance == this)
            Instance = null;
    }

    protected override void Draw(Painter painter, Rect area)
    {
        Vector2 center = Area.ToLocal(HoleCenter) - Area.Rect.Min;
        Vector2 size = Vector2.Max(Vector2.Zero, cutoutShape == CutoutShape.Circular ? new Vector2(HoleSize.X * Screen.X) - new Vector2(0, _flatness) : HoleSize * Screen) / painter.Scale;
        Vector2 softness = fraction * Screen / painter.Scale;
        painter.BoxWithHole(
            area,
            Rect.Around(center with { Y = area.Height - center.Y }, size),
            cutoutShape == CutoutShape.Circular ? size.Y / 2 : 0,
            MathF.Max(softness.X, softness.Y),
            Color.White);
    }

    private void OnResized(GameWindow window)
    {
        _animator?.Complete();
        Place(isAnimated: false);
    }

    private void Place(bool isAnimated)
    {
        if (ScreenPlace.Of(target) is not { } place)
            return;
        HoleCenter = place.Center;
        _flatness = 0;
        bool isCircle = cutoutShape == CutoutShape.Circular;
        if (useTargetDimensions && target!.Get<Area>() is not null)
        {
            _flatness = MathF.Max(0, place.Size.X - place.Size.Y);          // a full circle around a wide button would cut through the texts above it
            Vector2 share = place.Size / Screen;
            if (isCircle)
                SetDiameter(padding.X + (scale * share.X), isAnimated);
            else
                HoleSize = padding + share - new Vector2(RectangleInset);
        }
        else if (isCircle && _size is { } size)
        {
            SetDiameter(size, isAnimated);
        }
    }

    private void SetDiameter(float diameter, bool isAnimated)
    {
        HoleSize = isAnimated ? Vector2.UnitX : new Vector2(diameter, 0);
        if (isAnimated)
            _animator = Game.Current.Tweens.Start(this, AnimationSeconds, value => HoleSize = new Vector2(value, 0), 1, diameter).Eased(Ease.InOutCubic).OnRealTime();
    }
}
