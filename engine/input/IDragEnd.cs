namespace Engine.Input;

/// <summary>The pointer that dragged it is let go.</summary>
public interface IDragEnd : IPointerHandler
{
    void OnDragEnd(PointerEvent pointer);
}
