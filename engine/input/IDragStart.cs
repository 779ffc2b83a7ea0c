namespace Engine.Input;

/// <summary>The pointer has moved far enough to mean it.</summary>
public interface IDragStart : IPointerHandler
{
    void OnDragStart(PointerEvent pointer);
}
