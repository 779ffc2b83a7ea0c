namespace Engine.Assets;

/// <summary>A reference to a loaded asset. Release it once; an asset without references is unloaded.</summary>
public sealed class AssetHandle<T> where T : class
{
    private readonly Asset _asset;

    internal AssetHandle(string address, Asset asset)
    {
        Address = address;
        _asset = asset;
        _asset.Hold();
        Task = ReadAsync(asset.Task);
    }

    public string Address { get; }

    /// <summary>The load operation. Awaiting a completed task continues immediately.</summary>
    public Task<T> Task { get; }

    /// <summary>The asset, or null while it loads and after a failure.</summary>
    public T? Result => Task.IsCompletedSuccessfully ? Task.Result : null;

    public bool IsReleased { get; private set; }

    public void Release()
    {
        if (IsReleased)
            return;
        IsReleased = true;
        _asset.Release();
    }

    private async Task<T> ReadAsync(Task<object> loading) => await loading is T result
        ? result
        : throw new InvalidCastException($"\"{Address}\" is not a {typeof(T).Name}.");
}
