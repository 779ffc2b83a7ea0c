using System.Collections;

namespace Orvane.Quellmark.Utils.CollectionWrappers;

/// <summary>List that raises events after items have been added, removed or replaced.</summary>
public sealed class ObservableList<T> : IList<T>, IObservableReadOnlyList<T>
{
    private readonly List<T> _list = [];

    public event CollectionChangedEventHandler<T>? ItemsAdded;
    public event CollectionChangedEventHandler<T>? ItemsRemoved;
    public event ItemReplacedEventHandler<int, T>? ItemReplaced;

    public int Count => _list.Count;
    public bool IsReadOnly => false;

    /// <summary>Setting an equal value raises no event.</summary>
    public T this[int index]
    {
        get => _list[index];
        set
        {
            T old = _list[index];
            if (EqualityComparer<T>.Default.Equals(old, value))
                return;
            _list[index] = value;
            ItemReplaced?.Invoke(index, old, value);
        }
    }

    public void Add(T item)
    {
        _list.Add(item);
        ItemsAdded?.Invoke([item]);
    }

    public void AddRange(IEnumerable<T> collection)
    {
        _list.AddRange(collection);
        ItemsAdded?.Invoke(collection);
    }

    public void Insert(int index, T item)
    {
        _list.Insert(index, item);
        ItemsAdded?.Invoke([item]);
    }

    public bool Remove(T item)
    {
        if (!_list.Remove(item))
            return false;
        ItemsRemoved?.Invoke([item]);
        return true;
    }

    public void RemoveAt(int index)
    {
        T item = _list[index];
        _list.RemoveAt(index);
        ItemsRemoved?.Invoke([item]);
    }

    public void Clear()
    {
        T[] items = [.. _list];
        _list.Clear();
        ItemsRemoved?.Invoke(items);
    }

    public bool Contains(T item) => _list.Contains(item);

    public int IndexOf(T item) => _list.IndexOf(item);

    public void CopyTo(T[] array, int arrayIndex) => _list.CopyTo(array, arrayIndex);

    public IEnumerator<T> GetEnumerator() => _list.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
