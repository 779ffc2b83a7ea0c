namespace Engine.Assets;

/// <summary>A loaded asset with its reference count.</summary>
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
