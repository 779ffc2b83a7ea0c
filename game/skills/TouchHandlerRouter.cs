/// <summary>Forwards pointer events that hit no control to the current <see cref="ITouchHandler"/>.</summary>
/// <remarks>A held pointer sends a drag event every frame, even if it does not move, so the gun continues firing.</remarks>
public sealed class TouchHandlerRouter : SceneSingleton<TouchHandlerRouter>, IPointerDown, IPointerUp, IDrag
{
    private PointerEvent? _eventData;       // of the held pointer that moved or was pressed last

    /// <summary>True while the mouse is over the battlefield, and not over a control or a turret.</summary>
    public static bool IsUnderMouse => Game.Current.Pointers.Mouse.Target is { } target && target.Exists() && target.Get<TouchHandlerRouter>() is not null;

    public void OnPointerDown(PointerEvent eventData)
    {
        _eventData = eventData;
        if (Handler is { } handler)
            handler.PointerDown(new HandlerArgs(AbilityManager.Instance!, eventData));
    }

    public void OnDrag(PointerEvent eventData)
    {
        _eventData = eventData;
        Drag(eventData);
    }

    public void OnPointerUp(PointerEvent eventData)
    {
        _eventData = null;
        if (Handler is { } handler)
            handler.PointerUp(new HandlerArgs(AbilityManager.Instance!, eventData));
    }

    protected override void OnLateUpdate()
    {
        if (_eventData is not null)
            Drag(_eventData);
    }

    private static ITouchHandler? Handler => AbilityManager.Instance?.CurrentHandler;

    private static void Drag(PointerEvent eventData) => Handler?.Drag(new HandlerArgs(AbilityManager.Instance!, eventData));
}
