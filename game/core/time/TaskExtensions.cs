namespace Orvane.Quellmark;

public static class TaskExtensions
{
    /// <summary>Steps for a routine that waits for the task and fails as it failed.</summary>
    public static IEnumerator<Wait> WaitForCompletion(this Task task)
    {
        yield return Wait.Until(() => task.IsCompleted);
        if (task.Exception is { } exception)
            throw exception;
    }
}
