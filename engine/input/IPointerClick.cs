namespace Engine.Input;

/// <summary>Pressed and let go on the same object.</summary>
public interface IPointerClick : IPointerHandler
{
    void OnPointerClick(PointerEvent pointer);
}
