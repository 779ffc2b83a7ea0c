namespace Engine.Input;

/// <summary>The pointer has come over it, or over something below it.</summary>
public interface IPointerEnter : IPointerHandler
{
    void OnPointerEnter(PointerEvent pointer);
}
