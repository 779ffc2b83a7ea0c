namespace Engine.Input;

/// <summary>It is pressed, and the pointer moves.</summary>
public interface IDrag : IPointerHandler
{
    void OnDrag(PointerEvent pointer);
}
