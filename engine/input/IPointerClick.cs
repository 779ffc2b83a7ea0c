namespace Engine.Input;

/// <summary>Receives a press and release on the same object.</summary>
public interface IPointerClick : IPointerHandler
{
    void OnPointerClick(PointerEvent pointer);
}
