/// <summary>A child of <see cref="BackendComponents"/>, which reports the results of the start.</summary>
public abstract class BackendComponent : Component
{
    /// <param name="status">0 if all dependencies are available.</param>
    public virtual void DependencyFixingCompleted(int status) { }

    /// <summary>Called when the remote configuration has been fetched and activated, or that has failed.</summary>
    public virtual void FetchCompleteHandle(bool isSuccess) { }
}
