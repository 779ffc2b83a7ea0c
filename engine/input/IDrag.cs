namespace Engine.Input;

/// <summary>Receives each movement of the pointer while the object is pressed.</summary>
public interface IDrag : IPointerHandler
{
    void OnDrag(PointerEvent pointer);
}
