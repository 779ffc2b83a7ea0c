namespace UIWindowManager;

public interface IWindowBase
{
    /// <summary>What it was opened by. None for a window that no one has announced.</summary>
    IWindowHandler? Handler { get; }
}
