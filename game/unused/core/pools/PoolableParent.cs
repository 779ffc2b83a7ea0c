namespace Orvane.Pooling;

/// <summary>Forwards pool notifications to components on child objects, which pools do not notify themselves.</summary>
public sealed class PoolableParent : Component, IPoolable
{
    private IPoolable[] _poolableChildren = [];

    public event Action? Got;
    public event Action? Returned;

    public void InitOnGotFromPool()
    {
        foreach (IPoolable child in _poolableChildren)
            child.InitOnGotFromPool();
        Got?.Invoke();
    }

    public void DisposeOnReturnedToPool()
    {
        foreach (IPoolable child in _poolableChildren)
            child.DisposeOnReturnedToPool();
        Returned?.Invoke();
    }

    protected override void OnCreated() => _poolableChildren = [.. Object.AllInChildren<IPoolable>().Where(child => child != this)];
}
