namespace UIWindowManager;

public interface IQueuedWindowHandler
{
    IWindowHandler Handler { get; }
}
