namespace UIWindowManager;

/// <summary>Windows that wait to be opened.</summary>
public interface IWindowsQueue
{
    /// <summary>Windows in the order in which they will open.</summary>
    IReadOnlyList<IQueuedWindowHandler> Handlers { get; }
}
