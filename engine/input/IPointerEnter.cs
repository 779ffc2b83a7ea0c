namespace Engine.Input;

/// <summary>Called when the pointer enters the object or one of its children.</summary>
public interface IPointerEnter : IPointerHandler
{
    void OnPointerEnter(PointerEvent pointer);
}
