/// <summary>Brings callbacks of other threads to the main thread. One stands in the first scene and lasts.</summary>
public sealed class FromAsyncThread : Component
{
    private static readonly Queue<Action?> s_runInUpdate = [];      // also what is locked around it
    private static int s_mainThread;

    static FromAsyncThread() => Statics.ResetWith(static () =>
    {
        s_mainThread = 0;
        lock (s_runInUpdate)
            s_runInUpdate.Clear();
    });

    /// <summary>At once on the main thread, from any other in the next frame. Before the first component exists everybody waits.</summary>
    public static void RunInMainThread(Action? action)
    {
        if (Environment.CurrentManagedThreadId == s_mainThread)
        {
            action?.Invoke();
            return;
        }
        lock (s_runInUpdate)
            s_runInUpdate.Enqueue(action);
    }

    protected override void OnCreated() => s_mainThread = Environment.CurrentManagedThreadId;

    // One that throws ends the turn. It is off the queue by then, and the others follow in the next frame.
    protected override void OnUpdate()
    {
        lock (s_runInUpdate)
        {
            while (s_runInUpdate.TryDequeue(out Action? action))
                action?.Invoke();
        }
    }
}
