namespace Engine.Input;

/// <summary>What was pressed here is let go, wherever the pointer is by then; or a drag has begun elsewhere.</summary>
public interface IPointerUp : IPointerHandler
{
    void OnPointerUp(PointerEvent pointer);
}
