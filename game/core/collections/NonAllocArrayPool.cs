/// <summary>Pool of arrays. Return each array exactly once and do not use it afterwards. This is not checked.</summary>
public sealed class NonAllocArrayPool<T>
{
    private readonly List<NonAllocArray<T>> _pool = [];

    /// <summary>Returns the first free array that is large enough, or a new one.</summary>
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
}
