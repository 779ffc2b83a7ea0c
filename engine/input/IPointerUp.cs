namespace Engine.Input;

/// <summary>Called when the pressed object is released, wherever the pointer is then, or when another object is dragged instead.</summary>
public interface IPointerUp : IPointerHandler
{
    void OnPointerUp(PointerEvent pointer);
}
