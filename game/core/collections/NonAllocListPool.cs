/// <summary>Pool of lists. Return each list exactly once and do not use it afterwards. This is not checked.</summary>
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
}
