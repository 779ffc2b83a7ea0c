namespace Orvane.Core.Tutorial;

/// <summary>Clean-up actions, run in the order in which they were added. One that fails is logged and does not stop the others.</summary>
public sealed class Disposer : IDisposable
{
    private Action? _action;

    public Disposer Append(Action callback)
    {
        _action += callback;
        return this;
    }

    public Disposer Append(IDisposable? disposable) => Append(() => disposable?.Dispose());

    /// <summary>Destroys the object, or the one that the component is on.</summary>
    public Disposer Append(EngineObject target) => Append(() => target.Object.Destroy());

    public AssetHandle<T> LoadAndReleaseOnDispose<T>(string addressablePath) where T : class
    {
        AssetHandle<T> handle = Game.Current.Assets.Load<T>(addressablePath);
        Append(handle.Release);
        return handle;
    }

    public void Dispose()
    {
        Action? action = _action;
        _action = null;
        Game.Current.Log.Raise(nameof(Disposer), action);
    }
}
