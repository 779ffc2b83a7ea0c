namespace Engine.Assets;

/// <summary>Something loaded, and how many hold it.</summary>
internal sealed class Asset(Action forget, Task<object> task)
{
    private int _holders;

    public Task<object> Task { get; } = task;

    public void Hold() => _holders++;

    public void Release()
    {
        if (--_holders == 0)
            forget();
    }
}
