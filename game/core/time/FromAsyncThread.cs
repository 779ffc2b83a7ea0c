/// <summary>Runs callbacks from other threads on the main thread. Its instance is created in the first scene and survives scene changes.</summary>
public sealed class FromAsyncThread : Component
{
    private static int s_mainThread;

    static FromAsyncThread() => Statics.ResetWith(static () =>
    {
        s_mainThread = 0;
        lock (RunInUpdate)
            RunInUpdate.Clear();
    });

    /// <summary>Waiting callbacks. Also used as the lock.</summary>
    private static Queue<Action?> RunInUpdate { get; } = [];

    /// <summary>Runs an action: immediately on the main thread, otherwise in the next frame. Before the first instance exists, all actions wait.</summary>
    public static void RunInMainThread(Action? action)
    {
        if (Environment.CurrentManagedThreadId == s_mainThread)
        {
            action?.Invoke();
            return;
        }
        lock (RunInUpdate)
            RunInUpdate.Enqueue(action);
    }

    protected override void OnCreated() => s_mainThread = Environment.CurrentManagedThreadId;

    // An exception ends this frame's calls. The action is already removed, and the others follow in the next frame.
    protected override void OnUpdate()
    {
        lock (RunInUpdate)
        {
            while (RunInUpdate.TryDequeue(out Action? action))
                action?.Invoke();
        }
    }
}
