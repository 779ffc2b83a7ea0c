namespace Engine.Input;

/// <summary>Called when the pointer leaves the object and all of its children.</summary>
public interface IPointerExit : IPointerHandler
{
    void OnPointerExit(PointerEvent pointer);
}
