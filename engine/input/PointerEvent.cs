namespace Engine.Input;

/// <summary>What a mouse, pen or finger does. Each pointer has one of these, which always holds what it does now.</summary>
public sealed class PointerEvent
{
    internal PointerEvent(int id) => Id = id;

    /// <summary>0 is the mouse. Every finger has a number of its own while it touches the screen.</summary>
    public int Id { get; }

    /// <summary>On the screen, in pixels from the lower left corner.</summary>
    public Vector2 Position { get; internal set; }

    /// <summary>Since the last event.</summary>
    public Vector2 Movement { get; internal set; }

    /// <summary>Where it was pressed last.</summary>
    public Vector2 PressPosition { get; internal set; }

    public bool IsDown { get; internal set; }

    public bool IsDragging { get; internal set; }

    /// <summary>Steps of the wheel, positive away from the player.</summary>
    public float Wheel { get; internal set; }

    /// <summary>The topmost object under it, if any.</summary>
    public SceneObject? Target { get; internal set; }
}
