namespace Engine.Input;

/// <summary>Tracks which objects a pointer hovers over, presses and drags, and sends their events.</summary>
internal sealed class PointerState(int id)
{
    /// <summary>Longest time between the two clicks of a double click, in seconds.</summary>
    public const float DoubleClickTime = 0.3f;

    /// <summary>Longest distance between the two clicks of a double click, in pixels.</summary>
    private const float DoubleClickDistance = 10;

    private SceneObject? _pressed;      // has received the press, and must receive the release
    private SceneObject? _clicked;      // receives the click if the pointer is released over it
    private SceneObject? _dragged;
    private int _lastClickedId;         // not the object itself, which would keep its scene in memory
    private Vector2 _lastClickPosition;
    private double _lastClickTime;
    private bool _isIgnored;            // the press seems to belong to a double click

    public PointerEvent Event { get; } = new(id) { Position = new Vector2(-1) };

    public void Hover(SceneObject? target)
    {
        SceneObject? former = Event.Target.Exists() ? Event.Target : null;
        Event.Target = target;
        if (former == target)
            return;
        for (SceneObject? left = former; left is not null; left = left.Parent)
        {
            if (target?.IsSelfOrDescendantOf(left) != true)
                Send<IPointerExit>(left, static (handler, pointer) => handler.OnPointerExit(pointer));
        }
        for (SceneObject? entered = target; entered is not null; entered = entered.Parent)
        {
            if (former?.IsSelfOrDescendantOf(entered) != true)
                Send<IPointerEnter>(entered, static (handler, pointer) => handler.OnPointerEnter(pointer));
        }
    }

    public void Press()
    {
        Event.IsDown = true;
        Event.PressPosition = Event.Position;
        SceneObject? clicked = FindHandler<IPointerClick>();
        _isIgnored = IsMeantForLastClicked(clicked);
        _clicked = _isIgnored ? null : clicked;
        if (!_isIgnored)
            SendPress();
    }

    /// <summary>Sends an ignored press that is held for too long to be part of a double click. Otherwise the gun would not fire after a click on "Resume".</summary>
    public void SendHeldPress()
    {
        if (!_isIgnored || Game.Current.Clock.RealNow < _lastClickTime + (2 * DoubleClickTime))
            return;
        _isIgnored = false;
        SendPress();
    }

    public void Drag(float threshold)
    {
        if (!Event.IsDown || _dragged is null)
            return;
        if (!Event.IsDragging)
        {
            if (Vector2.Distance(Event.Position, Event.PressPosition) <= threshold)
                return;
            Event.IsDragging = true;
            if (_dragged != _pressed)
            {
                // Dragging a list by a button on it does not click that button.
                SendRelease();
                _clicked = null;
            }
            Send<IDragStart>(_dragged, static (handler, pointer) => handler.OnDragStart(pointer));
        }
        Send<IDrag>(_dragged, static (handler, pointer) => handler.OnDrag(pointer));
    }

    public void Release()
    {
        if (!Event.IsDown)
            return;
        Event.IsDown = false;
        _isIgnored = false;
        SendRelease();
        if (_clicked is not null && _clicked == FindHandler<IPointerClick>())
        {
            _lastClickedId = _clicked.InstanceId;
            _lastClickPosition = Event.Position;
            _lastClickTime = Game.Current.Clock.RealNow;
            Click(_clicked);
        }
        if (Event.IsDragging)
            Send<IDragEnd>(_dragged, static (handler, pointer) => handler.OnDragEnd(pointer));
        Event.IsDragging = false;
        _clicked = _dragged = null;
    }

    public void Turn() => Send<IWheel>(FindHandler<IWheel>(), static (handler, pointer) => handler.OnWheel(pointer));

    public void Click(SceneObject target) =>
        Send<IPointerClick>(target, static (handler, pointer) => handler.OnPointerClick(pointer));

    /// <summary>Returns whether this is the second press of a double click whose first click has moved another object under the pointer. It is ignored, because it could buy something by accident.</summary>
    private bool IsMeantForLastClicked(SceneObject? clicked) => _lastClickedId != 0 && _lastClickedId != clicked?.InstanceId
        && Game.Current.Clock.RealNow < _lastClickTime + DoubleClickTime && Vector2.Distance(Event.Position, _lastClickPosition) < DoubleClickDistance;

    private void SendPress()
    {
        _dragged = FindHandler<IDrag>();
        _pressed = FindHandler<IPointerDown>();
        Send<IPointerDown>(_pressed, static (handler, pointer) => handler.OnPointerDown(pointer));
        _pressed ??= FindHandler<IPointerUp>();
    }

    private void SendRelease()
    {
        SceneObject? pressed = _pressed;
        _pressed = null;
        Send<IPointerUp>(pressed, static (handler, pointer) => handler.OnPointerUp(pointer));
    }

    /// <summary>Returns the first object that handles this event, from the one under the pointer upwards.</summary>
    private SceneObject? FindHandler<T>() where T : class, IPointerHandler
    {
        for (SceneObject? target = Event.Target; target is not null; target = target.Parent)
        {
            foreach (Component component in target.Components)
            {
                if (component is T { IsEnabled: true })
                    return target;
            }
        }
        return null;
    }

    private void Send<T>(SceneObject? target, Action<T, PointerEvent> call) where T : class, IPointerHandler
    {
        if (!target.Exists() || !target.IsActive)
            return;
        // Handlers may add and remove components.
        for (int i = 0; i < target.Components.Count; i++)
        {
            if (target.Components[i] is not T { IsEnabled: true } handler)
                continue;
            try
            {
                call(handler, Event);
            }
            catch (Exception exception)
            {
                Game.Current.Log.Error(target.Components[i].Path, exception);
            }
        }
    }
}
