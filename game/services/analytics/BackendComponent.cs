/// <summary>Child of <see cref="BackendComponents"/> that is informed about the start of the services.</summary>
public abstract class BackendComponent : Component
{
    /// <param name="status">0: all dependencies are available.</param>
    public virtual void DependencyFixingCompleted(int status) { }

    /// <summary>Called after the remote configuration has been fetched, or the attempt has failed.</summary>
    public virtual void FetchCompleteHandle(bool isSuccess) { }
}
