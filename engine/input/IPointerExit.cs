namespace Engine.Input;

/// <summary>The pointer has left it, and all that is below it.</summary>
public interface IPointerExit : IPointerHandler
{
    void OnPointerExit(PointerEvent pointer);
}
