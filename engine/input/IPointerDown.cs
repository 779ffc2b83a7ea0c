namespace Engine.Input;

/// <summary>Receives a press.</summary>
public interface IPointerDown : IPointerHandler
{
    void OnPointerDown(PointerEvent pointer);
}
