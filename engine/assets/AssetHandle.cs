namespace Engine.Assets;

/// <summary>A hold on something loaded. Release it once; what nobody holds is forgotten.</summary>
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

    /// <summary>Waiting for one that has ended goes on in the same call.</summary>
    public Task<T> Task { get; }

    public bool IsDone => Task.IsCompleted;

    /// <summary>Null while it loads, and if it failed.</summary>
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
