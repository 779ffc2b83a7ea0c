namespace Engine.Input;

/// <summary>Receives the end of a drag.</summary>
public interface IDragEnd : IPointerHandler
{
    void OnDragEnd(PointerEvent pointer);
}
