/// <summary>Lends lists. Each is given back exactly once and not used afterwards: nothing is checked.</summary>
public sealed class NonAllocListPool<T>
{
    private readonly Queue<NonAllocList<T>> _pool = [];

    public NonAllocList<T> GetOrCreate()
    {
        if (!_pool.TryDequeue(out NonAllocList<T>? list))
            list = new NonAllocList<T>();
        list.ResetCount();
        return list;
    }

    public void Release(NonAllocList<T> list) => _pool.Enqueue(list);

    /// <summary>Drops the idle lists, and with them whatever they held last. For the end of a scene.</summary>
    public void Clear() => _pool.Clear();
}
