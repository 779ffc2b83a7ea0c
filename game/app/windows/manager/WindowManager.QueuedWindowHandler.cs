namespace UIWindowManager;

public sealed partial class WindowManager
{
    /// <summary>One window that waits.</summary>
    /// <param name="handler">Which.</param>
    /// <param name="show">Opens it.</param>
    /// <param name="validator">Asked when its turn has come: whether it is still wanted.</param>
    /// <param name="keepInqueueUntilShown">If the scene changes before, it waits for the player to come back.</param>
    private sealed class QueuedWindowHandler(IWindowHandler handler, Action show, Func<bool>? validator, bool keepInqueueUntilShown) : IQueuedWindowHandler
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
}
