using Engine.Input;

namespace Engine.UI;

/// <summary>A joystick on the screen that the player drags within its area.</summary>
public sealed class Joystick : Graphic, IPointerDown, IPointerUp, IDrag
{
    private const float Radius = 120;

    private static readonly BoxStyle s_ring = new(Color.Rgb(0x0B1526, 0.38f), Color.Rgb(0x0B1526, 0.30f), 999)
    {
        BorderColor = Color.Rgb(0xCFE2FF, 0.45f), BorderWidth = 3,
    };

    private static readonly BoxStyle s_rim = new(Color.Clear, Color.Clear, 999) { BorderColor = Theme.Accent, BorderWidth = 6 };

    private static readonly BoxStyle s_knob = new(Color.Rgb(0xF2F7FF, 0.95f), Color.Rgb(0x9DB9E2, 0.92f), 999)
    {
        BorderColor = Color.White.Fade(0.8f), BorderWidth = 2, ShadowColor = Color.Black.Fade(0.5f), ShadowBlur = 14, ShadowDrop = 4,
    };

    private Vector2 _lean;
    private float _seen = 1;
    private int? _pointer;

    public Joystick() => CatchesPointer = true;

    /// <summary>Appears where the player touches the area. Otherwise it stays at the centre.</summary>
    public bool IsFloating { get; init; } = true;

    /// <summary>Centre of the ring, relative to the centre of the area.</summary>
    public Vector2 Center { get; set; }

    public bool IsHeld => _pointer is not null;

    /// <summary>From -1 (left) to 1 (right).</summary>
    public float Horizontal => _lean.X;

    /// <summary>From -1 (down) to 1 (up).</summary>
    public float Vertical => _lean.Y;

    /// <summary>Releases the joystick, as if the player had let go.</summary>
    public void Release()
    {
        _pointer = null;
        _lean = Vector2.Zero;
    }

    void IPointerDown.OnPointerDown(PointerEvent pointer)
    {
        if (IsHeld)
            return;
        _pointer = pointer.Id;
        if (IsFloating)
            Center = FromMiddle(pointer);
        LeanTo(pointer);
    }

    void IDrag.OnDrag(PointerEvent pointer) => LeanTo(pointer);

    void IPointerUp.OnPointerUp(PointerEvent pointer)
    {
        if (_pointer == pointer.Id)
            Release();
    }

    protected override void OnUpdate() => Motion.Ease(ref _seen, IsHeld || !IsFloating ? 1 : 0.35f, 20);

    protected override void OnHidden() => Release();

    protected internal override void Draw(Painter painter, Rect area)
    {
        Vector2 center = area.Center + Down(Center), knob = center + (Down(_lean) * Radius);
        Rect ring = Around(center, Radius);
        painter.Box(ring, s_ring, _seen);
        if (_lean.Length() > 0.2f)
        {
            // The rim is highlighted in the direction of the joystick.
            float turn = MathF.Atan2(_lean.X, _lean.Y) / MathF.Tau;
            painter.Box(ring, s_rim, _seen, turn - 0.07f, turn + 0.07f);
        }
        painter.Box(Around(knob, Radius * 0.4f), s_knob, _seen);
    }

    private static Vector2 Down(Vector2 up) => up with { Y = -up.Y };

    private static Rect Around(Vector2 center, float radius) => new(center.X - radius, center.Y - radius, radius * 2, radius * 2);

    private Vector2 FromMiddle(PointerEvent pointer) => Area.ToLocal(pointer.Position) - Area.Rect.Center;

    private void LeanTo(PointerEvent pointer)
    {
        if (_pointer != pointer.Id)
            return;
        Vector2 lean = (FromMiddle(pointer) - Center) / Radius;
        _lean = lean.Length() > 1 ? Vector2.Normalize(lean) : lean;
    }
}
