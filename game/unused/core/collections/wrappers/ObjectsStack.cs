namespace Orvane.Quellmark;

/// <summary>Items with unique ids, in the order in which they were added.</summary>
public sealed class ObjectsStack<T>
{
    private readonly HashSet<int> _objects = [];
    private readonly List<(int Id, T Item)> _items = [];

    public ObjectsStack(CollectionChangedEventHandler? handler = null) => CollectionChanged = handler;

    public delegate void CollectionChangedEventHandler(CollectionChangedEventArgs args);

    public event CollectionChangedEventHandler? CollectionChanged;

    public bool Any => _objects.Count > 0;
    public T First => _items.First().Item;
    public T Last => _items.Last().Item;
    public IEnumerable<(int Id, T Item)> Items => _items;

    /// <returns>False if the id is already used. The existing item stays.</returns>
    public bool Add(T item, int id)
    {
        if (!_objects.Add(id))
            return false;
        _items.Add((id, item));
        CollectionChanged?.Invoke(new(this, [(id, item)], []));
        return true;
    }

    public bool Remove(int id)
    {
        if (!_objects.Remove(id))
            return false;
        int index = _items.FindIndex(pair => pair.Id == id);
        (int Id, T Item) removed = _items[index];
        _items.RemoveAt(index);
        CollectionChanged?.Invoke(new(this, [], [removed]));
        return true;
    }

    public void Clear()
    {
        if (!Any)
            return;
        (int Id, T Item)[] removed = [.. _items];
        _objects.Clear();
        _items.Clear();
        CollectionChanged?.Invoke(new(this, [], removed));
    }

    public sealed record CollectionChangedEventArgs(
        ObjectsStack<T> Collection, IReadOnlyList<(int Id, T Item)> Added, IReadOnlyList<(int Id, T Item)> Removed);
}
