/// <summary>Mouse cursor of the battle: a cross over the field, a hand over turrets whose skill is ready.</summary>
/// <remarks>The cross is the system's cursor, which has no lag. Four arcs around it make it easier to see; they close while the button is held.</remarks>
public sealed class Crosshair : Graphic
{
    private const float Open = 27, Closed = 21, Speed = 120, Gap = 0.04f;

    private static readonly BoxStyle
        s_outline = new(Color.Clear, Color.Clear, 99) { BorderColor = Color.Rgb(0x0A1120, 0.7f), BorderWidth = 7 },
        s_line = s_outline with { BorderColor = Color.Rgb(0xE4FAFF), BorderWidth = 3.5f };

    private float _radius = Open;
    private bool _isAiming;

    /// <summary>Pointer target of the battlefield, hit when no interface element is under the pointer.</summary>
    public required SceneObject Field { get; init; }

    protected override void OnLateUpdate()
    {
        PointerEvent mouse = Game.Current.Pointers.Mouse;
        bool isFighting = AbilityManager.Instance is { IsOver: false } && !PauseStack.IsGamePaused;

        SlotHighlight? slot = isFighting && mouse.Target.Exists() && mouse.Target.Get<SlotHighlight>() is { IsBlocked: false } free ? free : null;

        // While the button is held, the gun keeps firing over turrets and buttons, so the cross stays.
        _isAiming = isFighting && (mouse.Target == Field || slot is { IsHovered: false } || (mouse.IsDown && _isAiming));
        Game.Current.Window.Cursor = _isAiming ? Cursor.Cross : slot is not null ? Cursor.Hand : Cursor.Arrow;
        Transform.Position = new Vector3(mouse.Position, 0);
        _radius = Math.Clamp(_radius + ((mouse.IsDown ? -Speed : Speed) * Clock.RealDelta), Closed, Open);
    }

    protected override void OnHidden() => Game.Current.Window.Cursor = Cursor.Arrow;

    protected override void Draw(Painter painter, Rect area)
    {
        if (!_isAiming)
            return;
        Rect ring = area.Inset(-_radius);
        for (float turn = 0; turn < 1; turn += 0.25f)
        {
            painter.Box(ring.Inset(-1.75f), s_outline, 1, turn + Gap - 0.01f, turn + 0.26f - Gap);
            painter.Box(ring, s_line, 1, turn + Gap, turn + 0.25f - Gap);
        }
    }
}
