/// <summary>Lends arrays. Each is given back exactly once and not used afterwards: nothing is checked.</summary>
public sealed class NonAllocArrayPool<T>
{
    private readonly List<NonAllocArray<T>> _pool = [];

    /// <summary>The first idle one that is large enough, else a new one.</summary>
    public NonAllocArray<T> GetOrCreate(int desiredCapacity)
    {
        NonAllocArray<T>? array = null;
        for (int i = 0; i < _pool.Count && array is null; i++)
        {
            if (_pool[i].MaxCapacity < desiredCapacity)
                continue;
            array = _pool[i];
            _pool.RemoveAt(i);
        }
        array ??= new NonAllocArray<T>(desiredCapacity);
        array.Capacity = desiredCapacity;
        array.Count = 0;
        return array;
    }

    public void Release(NonAllocArray<T> array) => _pool.Add(array);

    /// <summary>Drops the idle arrays, and with them whatever they held last. For the end of a scene.</summary>
    public void Clear() => _pool.Clear();
}
