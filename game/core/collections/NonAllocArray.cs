/// <summary>An array that is used again and again: its first <see cref="Count"/> elements are the contents.</summary>
/// <remarks>What was in it before stays behind them until it is overwritten.</remarks>
public sealed class NonAllocArray<T>(int maxCapacity)
{
    /// <summary>For a query that writes its results itself. Whoever passes it on sets <see cref="Count"/>.</summary>
    public T[] RawArray { get; } = new T[maxCapacity];

    public int MaxCapacity => RawArray.Length;

    /// <summary>How many <see cref="Add"/> takes. A query may fill more, up to <see cref="MaxCapacity"/>.</summary>
    public int Capacity { get; set; }

    public int Count { get; set; }

    public T this[int index] => RawArray[index];

    public void ResetCount() => Count = 0;

    /// <summary>Ignored when it is full.</summary>
    public void Add(T item)
    {
        if (Count < Capacity)
            RawArray[Count++] = item;
    }

    public bool Contains(T item) => Array.IndexOf(RawArray, item, 0, Count) >= 0;
}
