namespace Engine.Input;

/// <summary>A component that receives pointer events. In the scene, only objects with one can be hit.</summary>
public interface IPointerHandler
{
    bool IsEnabled { get; }
}
