// Stand-in until the outside services exist
public sealed class CloudStorageAutosaver : ICloudStorageAutoSaver
{
    public Task ActivateWithManualResolveForFirstTime() => Task.CompletedTask;

    public Task ActivateWithManualResolve() => Task.CompletedTask;
}
