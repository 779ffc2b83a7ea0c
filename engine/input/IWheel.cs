namespace Engine.Input;

/// <summary>The wheel turns over it.</summary>
public interface IWheel : IPointerHandler
{
    void OnWheel(PointerEvent pointer);
}
