/// <summary>Request of an object that is no longer needed. A handler that takes it back sets Handled, otherwise it is destroyed.</summary>
public record struct ReleaseRequest(bool Handled)
{
    public static void Raise(ReleaseRequestHandler? handlers, SceneObject offered)
    {
        var request = new ReleaseRequest();
        handlers?.Invoke(ref request);
        if (!request.Handled)
            offered.Destroy();
    }

    /// <summary>Returns a handler that puts a pooled object back into its pool.</summary>
    public static ReleaseRequestHandler ToPool(SceneObject instance) => (ref ReleaseRequest request) =>
    {
        request.Handled = true;
        ObjectPools.Return(instance);
    };
}
