/// <summary>Reusable array. Only the first <see cref="Count"/> elements are valid.</summary>
/// <remarks>Older elements stay behind them until they are overwritten.</remarks>
public sealed class NonAllocArray<T>(int maxCapacity)
{
    /// <summary>For queries that write into the array directly. The caller must then set <see cref="Count"/>.</summary>
    public T[] RawArray { get; } = new T[maxCapacity];

    public int MaxCapacity => RawArray.Length;

    /// <summary>Limit for <see cref="Add"/>. Queries can use up to <see cref="MaxCapacity"/>.</summary>
    public int Capacity { get; set; }

    public int Count { get; set; }

    public T this[int index] => RawArray[index];

    public void ResetCount() => Count = 0;

    /// <summary>Does nothing if the array is full.</summary>
    public void Add(T item)
    {
        if (Count < Capacity)
            RawArray[Count++] = item;
    }

    public bool Contains(T item) => Array.IndexOf(RawArray, item, 0, Count) >= 0;
}
