/// <summary>Something is done and offers itself. Who takes it back says so; otherwise it is destroyed.</summary>
public record struct ReleaseRequest(bool Handled)
{
    public static void Raise(ReleaseRequestHandler? handlers, SceneObject offered)
    {
        var request = new ReleaseRequest();
        handlers?.Invoke(ref request);
        if (!request.Handled)
            offered.Destroy();
    }

    /// <summary>The answer for something that came from a pool: it goes back there.</summary>
    public static ReleaseRequestHandler ToPool(SceneObject instance) => (ref ReleaseRequest request) =>
    {
        request.Handled = true;
        ObjectPools.Return(instance);
    };
}
