/// <summary>The battlefield as the pointer sees it: gets what hits no control, and hands it to the battle's input.</summary>
/// <remarks>A pointer that is held still is told again in every frame, so the gun goes on firing at it.</remarks>
public sealed class TouchHandlerRouter : Component, IPointerDown, IPointerUp, IDrag
{
    private PointerEvent? _eventData;       // the latest pointer that is held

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
