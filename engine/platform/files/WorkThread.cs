using System.Collections.Concurrent;

namespace Engine.Platform;

/// <summary>Runs tasks in order on a thread of its own. A new thread for each task would delay the caller on a busy machine.</summary>
internal sealed class WorkThread : IDisposable
{
    private readonly BlockingCollection<Task> _tasks = [];
    private readonly Thread _thread;

    public WorkThread(string name)
    {
        _thread = new Thread(Run) { Name = name, IsBackground = true };
        _thread.Start();
    }

    public Task<T> Start<T>(Func<T> work)
    {
        var task = new Task<T>(work);
        _tasks.Add(task);
        return task;
    }

    /// <summary>Returns after the last task has ended.</summary>
    public void Dispose()
    {
        _tasks.CompleteAdding();
        _thread.Join();
        _tasks.Dispose();
    }

    private void Run()
    {
        foreach (Task task in _tasks.GetConsumingEnumerable())
            task.RunSynchronously(TaskScheduler.Default);
    }
}
