/// <summary>Child of <see cref="BackendComponents"/> that is told how the start went.</summary>
public abstract class BackendComponent : Component
{
    /// <param name="status">0: everything that the services need is there.</param>
    public virtual void DependencyFixingCompleted(int status) { }

    /// <summary>The remote configuration has been fetched and activated, or that has failed.</summary>
    public virtual void FetchCompleteHandle(bool isSuccess) { }
}
