namespace Engine.Input;

/// <summary>State of a mouse, pen or finger. Each pointer has one instance, which is updated.</summary>
public sealed class PointerEvent
{
    internal PointerEvent(int id) => Id = id;

    /// <summary>0 for the mouse. Each finger has its own number while it touches the screen.</summary>
    public int Id { get; }

    /// <summary>Position on the screen in pixels from the lower left corner.</summary>
    public Vector2 Position { get; internal set; }

    /// <summary>Movement since the last event.</summary>
    public Vector2 Movement { get; internal set; }

    /// <summary>Position of the last press.</summary>
    public Vector2 PressPosition { get; internal set; }

    public bool IsDown { get; internal set; }

    public bool IsDragging { get; internal set; }

    /// <summary>Steps of the wheel, positive away from the player.</summary>
    public float Wheel { get; internal set; }

    /// <summary>The topmost object under the pointer, or null.</summary>
    public SceneObject? Target { get; internal set; }
}
