/// <summary>Forwards gestures with one or two fingers and the mouse wheel.</summary>
public sealed class DragHandler : SceneSingleton<DragHandler>, IWheel
{
    public required MultitouchHandler Multitouch { get; init; }

    public event Action? Down;
    public event Action? Up;
    public event Action<MultitouchHandler.GestureEventArgs>? Gesture;
    public event Action<PointerEvent>? Scroll;

    protected override bool TakesOver => true;

    public void OnPointerDown(PointerEvent pointer) => Multitouch.OnPointerDown(pointer);

    public void OnDrag(PointerEvent pointer) => Multitouch.OnDrag(pointer);

    public void OnPointerUp(PointerEvent pointer) => Multitouch.OnPointerUp(pointer);

    public void OnWheel(PointerEvent pointer) => Scroll?.Invoke(pointer);

    protected override void OnBecameInstance()
    {
        Multitouch.OnFingerAdded += AddFinger;
        Multitouch.OnFingerRemoved += _ => Up?.Invoke();
    }

    private void AddFinger(MultitouchHandler.MultitouchEventargs args)
    {
        Down?.Invoke();
        if (Multitouch.Fingers.Count is 1 or 2)
            Multitouch.GetOrCreateFingerCombination([.. Multitouch.Fingers]).OnChange += gesture => Gesture?.Invoke(gesture);
    }
}
