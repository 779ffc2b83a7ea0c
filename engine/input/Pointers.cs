using Engine.UI;

namespace Engine.Input;

/// <summary>
/// Mouse, pen and fingers. Their input is reported by the window, or by a test, and sent to the components once per
/// frame.
/// </summary>
/// <remarks>
/// The interface gets events first, then the scene, then canvases behind the scene. Each event is sent to the first object
/// with a handler, from the one that was hit upwards, and to all handlers on that object.
/// </remarks>
public sealed class Pointers
{
    /// <summary>Pixels. A shorter movement is still a click.</summary>
    private const float DragThreshold = 10;

    private enum Kind { Move, Press, Release, Wheel }

    private readonly Canvases _canvases;
    private readonly List<(Kind Kind, int Id, Vector2 Value)> _pendingEvents = [];
    private readonly List<PointerState> _pointers = [new(0)];
    private (Key Key, int TargetId, double Time) _lastKeyClick;

    internal Pointers(Canvases canvases) => _canvases = canvases;

    /// <summary>Finds the objects of the scene.</summary>
    public IPointerTargets? Scene { get; set; }

    /// <summary>State of the mouse.</summary>
    public PointerEvent Mouse => _pointers[0].Event;

    /// <summary>Moves a pointer. Positions are pixels from the lower left corner of the screen.</summary>
    public void Move(Vector2 position, int id = 0) => _pendingEvents.Add((Kind.Move, id, position));

    public void Press(int id = 0) => _pendingEvents.Add((Kind.Press, id, default));

    public void Release(int id = 0) => _pendingEvents.Add((Kind.Release, id, default));

    /// <summary>Turns the wheel. Positive: away from the player.</summary>
    public void Turn(float steps) => _pendingEvents.Add((Kind.Wheel, 0, new Vector2(0, steps)));

    /// <summary>Returns the topmost object at a point of the screen.</summary>
    public SceneObject? Find(Vector2 point) =>
        _canvases.Find(point) ?? Scene?.Find(point) ?? _canvases.Find(point, behindScene: true);

    /// <summary>Clicks an object if a click at this point of the screen would reach it.</summary>
    /// <param name="point">Point on the object.</param>
    /// <param name="target">The object.</param>
    /// <param name="key">Key that clicks. Pressed twice, it is meant for the first object only, as a double click is.</param>
    /// <returns>True if the object was clicked.</returns>
    internal bool ClickAt(Vector2 point, SceneObject target, Key key)
    {
        double now = Game.Current.Clock.RealNow;
        bool isMeantForLast = key == _lastKeyClick.Key && target.InstanceId != _lastKeyClick.TargetId && now < _lastKeyClick.Time + PointerState.DoubleClickTime;
        if (isMeantForLast || Find(point) is not { } hit || !hit.IsSelfOrDescendantOf(target))
            return false;
        _lastKeyClick = (key, target.InstanceId, now);
        _pointers[0].Click(target);
        return true;
    }

    internal void DispatchEvents()
    {
        for (int i = 0; i < _pendingEvents.Count; i++)
        {
            (Kind kind, int id, Vector2 value) = _pendingEvents[i];
            PointerState pointer = Get(id);
            switch (kind)
            {
                case Kind.Move:
                    pointer.Event.Movement = value - pointer.Event.Position;
                    pointer.Event.Position = value;
                    pointer.Hover(Find(value));
                    pointer.Drag(DragThreshold);
                    break;
                case Kind.Press:
                    pointer.Hover(Find(pointer.Event.Position));
                    pointer.Press();
                    break;
                case Kind.Release:
                    pointer.Hover(Find(pointer.Event.Position));
                    pointer.Release();
                    if (id != 0)
                    {
                        pointer.Hover(null);        // a finger that has left the screen hovers over nothing
                        _pointers.Remove(pointer);
                    }
                    break;
                case Kind.Wheel:
                    pointer.Event.Wheel = value.Y;
                    pointer.Turn();
                    break;
            }
        }
        _pendingEvents.Clear();

        // Objects may move under a resting pointer.
        for (int i = 0; i < _pointers.Count; i++)
        {
            _pointers[i].Hover(Find(_pointers[i].Event.Position));
            _pointers[i].SendHeldPress();
        }
    }

    private PointerState Get(int id)
    {
        foreach (PointerState pointer in _pointers)
        {
            if (pointer.Event.Id == id)
                return pointer;
        }
        var added = new PointerState(id);
        _pointers.Add(added);
        return added;
    }
}
