using Engine.Input;

namespace Engine.UI;

/// <summary>A window on something larger: it moves by wheel, by dragging, after which it glides on, or to show something.</summary>
/// <remarks>The place of the content is the truth. Whoever moves that scrolls.</remarks>
public sealed class ScrollView : Graphic, IDragStart, IDrag, IDragEnd, IWheel
{
    private const float WheelStep = 180;

    private float _target;
    private float _written;             // where the content was left; elsewhere, somebody else has moved it
    private bool _isHeld;

    public ScrollView() => CatchesPointer = true;

    /// <summary>The player drags it.</summary>
    public event Action? Dragged;

    /// <summary>Stands at the left or the top, and is as long as what it holds.</summary>
    public required Area Content { get; init; }

    /// <summary>What the content is seen through.</summary>
    public Area Viewport => Content.Object.Parent!.Get<Area>()!;

    public bool IsVertical { get; init; }

    /// <summary>Shown while there is more before what is seen.</summary>
    public SceneObject? BackArrow { get; init; }

    /// <summary>Shown while there is more behind it.</summary>
    public SceneObject? NextArrow { get; init; }

    /// <summary>How far it has been scrolled from the start.</summary>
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

    /// <summary>From 0 to 1: to the right, or up.</summary>
    public float NormalizedPosition
    {
        get
        {
            float share = Furthest > 0 ? Offset / Furthest : 0;
            return IsVertical ? 1 - share : share;
        }
        set => Offset = (IsVertical ? 1 - value : value) * Furthest;
    }

    /// <summary>In units a second, while it glides.</summary>
    public float Velocity { get; set; }

    /// <summary>Glides by so much.</summary>
    public void ScrollBy(float distance) => _target = Math.Clamp(_target + distance, 0, Furthest);

    /// <summary>Glides just far enough that a part of the content can be seen whole, and a little of its neighbours.</summary>
    public void Show(Area part, float margin = 56)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        part.GetWorldCorners(corners);
        Vector2 upperLeft = Area.ToLocal(new Vector2(corners[1].X, corners[1].Y));
        Rect view = Area.Rect;
        float start = Offset + (IsVertical ? view.Max.Y - upperLeft.Y : upperLeft.X - view.X);
        float end = start + Along(part.Size);
        _target = Math.Clamp(_target, end + margin - Along(view.Size), MathF.Max(end + margin - Along(view.Size), start - margin));
        _target = Math.Clamp(_target, 0, Furthest);
    }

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
        // Who holds it still before letting go does not throw it.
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
