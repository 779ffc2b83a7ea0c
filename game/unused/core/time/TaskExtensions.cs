namespace Orvane.Quellmark;

public static class TaskExtensions
{
    /// <summary>Waits in a routine for a task, and throws its exception.</summary>
    public static IEnumerator<Wait> WaitForCompletion(this Task task)
    {
        yield return Wait.Until(() => task.IsCompleted);
        if (task.Exception is { } exception)
            throw exception;
    }
}
