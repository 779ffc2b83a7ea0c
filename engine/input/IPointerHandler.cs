namespace Engine.Input;

/// <summary>A component that wants something of the pointer. Only objects that carry one can be hit in the scene.</summary>
public interface IPointerHandler
{
    bool IsEnabled { get; }
}
