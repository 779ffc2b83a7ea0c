namespace UIWindowManager;

/// <summary>Windows that wait for their turn.</summary>
public interface IWindowsQueue
{
    /// <summary>In the order in which they will open.</summary>
    IReadOnlyList<IQueuedWindowHandler> Handlers { get; }
}
