namespace Engine.Input;

/// <summary>Receives the start of a drag, once the pressed pointer has moved beyond the threshold.</summary>
public interface IDragStart : IPointerHandler
{
    void OnDragStart(PointerEvent pointer);
}
