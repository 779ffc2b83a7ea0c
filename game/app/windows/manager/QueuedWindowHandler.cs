namespace UIWindowManager;

/// <summary>Window that waits in a queue.</summary>
/// <param name="handler">Handler of the window.</param>
/// <param name="show">Opens the window.</param>
/// <param name="validator">Called before the window opens. Returning false discards it. Null: it always opens.</param>
/// <param name="keepInqueueUntilShown">True: if the scene changes before, the window waits until the scene is loaded again.</param>
internal sealed class QueuedWindowHandler(IWindowHandler handler, Action show, Func<bool>? validator, bool keepInqueueUntilShown) : IQueuedWindowHandler
{
    public IWindowHandler Handler => handler;

    public bool KeepInqueueUntilShown => keepInqueueUntilShown;

    public bool ShowWindow()
    {
        if (validator?.Invoke() == false)
            return false;
        show();
        return true;
    }
}
