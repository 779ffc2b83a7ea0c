/// <summary>Reusable list. Only the first <see cref="Count"/> elements are valid.</summary>
/// <remarks>Older elements stay behind them until they are overwritten.</remarks>
public sealed class NonAllocList<T>
{
    private readonly List<T> _list = [];

    public int Count { get; set; }

    public T this[int index] => _list[index];

    public void ResetCount() => Count = 0;

    public void Add(T item)
    {
        if (Count < _list.Count)
            _list[Count] = item;
        else
            _list.Add(item);
        Count++;
    }

    public bool Contains(T item) => _list.IndexOf(item, 0, Count) >= 0;
}
