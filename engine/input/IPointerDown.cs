namespace Engine.Input;

/// <summary>It is pressed.</summary>
public interface IPointerDown : IPointerHandler
{
    void OnPointerDown(PointerEvent pointer);
}
