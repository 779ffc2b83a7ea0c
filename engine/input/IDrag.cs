namespace Engine.Input;

/// <summary>Receives each movement of the pressed pointer, once it has moved beyond the threshold.</summary>
public interface IDrag : IPointerHandler
{
    void OnDrag(PointerEvent pointer);
}
