namespace UIWindowManager;

public interface IWindowBase
{
    /// <summary>Handler that the window was opened with. Null for an unregistered window.</summary>
    IWindowHandler? Handler { get; }
}
