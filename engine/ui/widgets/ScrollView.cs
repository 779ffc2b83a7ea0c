using Engine.Input;

namespace Engine.UI;

/// <summary>Shows a part of larger content. Scrolls by wheel, by dragging with inertia, or by code.</summary>
/// <remarks>The position of the content is the only state, so code scrolls by moving the content.</remarks>
public sealed class ScrollView : Graphic, IDragStart, IDrag, IDragEnd, IWheel
{
    private const float WheelStep = 180;

    private float _target;
    private float _written;             // position at the last update; differs if other code has moved the content
    private bool _isHeld;

    public ScrollView() => CatchesPointer = true;

    /// <summary>Raised while the player drags the content.</summary>
    public event Action? Dragged;

    /// <summary>Anchored at the left or the top, and as long as its elements.</summary>
    public required Area Content { get; init; }

    /// <summary>The visible area.</summary>
    public Area Viewport => Content.Object.Parent!.Get<Area>()!;

    public bool IsVertical { get; init; }

    /// <summary>Shown while there is more content before the visible part.</summary>
    public SceneObject? BackArrow { get; init; }

    /// <summary>Shown while there is more content after the visible part.</summary>
    public SceneObject? NextArrow { get; init; }

    /// <summary>Distance from the start of the content.</summary>
    public float Offset
    {
        get => IsVertical ? Content.AnchoredPosition.Y : -Content.AnchoredPosition.X;
        set
        {
            _target = value = Math.Clamp(value, 0, Furthest);
            Move(value);
        }
    }

    /// <summary>Length of the visible part.</summary>
    public float Length => Along(Area.Size);

    public float Furthest => MathF.Max(0, Along(Content.Size) - Length);

    /// <summary>Scroll position from 0 to 1: to the right, or up.</summary>
    public float NormalizedPosition
    {
        get
        {
            float share = Furthest > 0 ? Offset / Furthest : 0;
            return IsVertical ? 1 - share : share;
        }
        set => Offset = (IsVertical ? 1 - value : value) * Furthest;
    }

    /// <summary>Speed in units/s after a drag.</summary>
    public float Velocity { get; set; }

    /// <summary>Scrolls smoothly by a distance.</summary>
    public void ScrollBy(float distance) => _target = Math.Clamp(_target + distance, 0, Furthest);

    void IDragStart.OnDragStart(PointerEvent pointer) => _isHeld = true;

    void IDrag.OnDrag(PointerEvent pointer)
    {
        Vector2 movement = pointer.Movement / Area.Locate().Scale;
        float distance = IsVertical ? movement.Y : -movement.X;
        Offset += distance;
        Velocity = distance / MathF.Max(Clock.RealDelta, 0.001f);
        if (Dragged is not null)
            Game.Current.Log.Raise(Path, Dragged);
    }

    void IDragEnd.OnDragEnd(PointerEvent pointer) => _isHeld = false;

    void IWheel.OnWheel(PointerEvent pointer) => ScrollBy(-pointer.Wheel * WheelStep);

    protected override void OnUpdate()
    {
        float offset = Offset, furthest = Furthest;
        if (offset != _written)
            (_target, _written) = (offset, offset);
        // While the content is held, the speed drops quickly, so that a drag that ends at rest does not scroll on.
        Velocity *= MathF.Exp((_isHeld ? -20 : -5) * Clock.RealDelta);
        if (!_isHeld && MathF.Abs(Velocity) > 5)
            _target += Velocity * Clock.RealDelta;
        _target = Math.Clamp(_target, 0, furthest);
        Motion.Ease(ref offset, _target, 14);
        Move(MathF.Min(offset, furthest));

        BackArrow?.SetActive(offset > 2);
        NextArrow?.SetActive(offset < furthest - 2);
    }

    protected override void OnHidden() => _isHeld = false;

    protected internal override void Draw(Painter painter, Rect area) { }

    private float Along(Vector2 size) => IsVertical ? size.Y : size.X;

    private void Move(float offset)
    {
        _written = offset;
        Content.AnchoredPosition = IsVertical ? new Vector2(Content.AnchoredPosition.X, offset) : new Vector2(-offset, Content.AnchoredPosition.Y);
    }
}
