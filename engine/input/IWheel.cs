namespace Engine.Input;

/// <summary>Receives turns of the wheel over the object.</summary>
public interface IWheel : IPointerHandler
{
    void OnWheel(PointerEvent pointer);
}
