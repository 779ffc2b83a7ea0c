namespace Orvane.Quellmark.Utils.QuadrantMap;

/// <summary>Stores moving items by position. Each item is in the list of exactly one cell.</summary>
public sealed class MultiQuadrantMap<T>(float cellSize, Func<Vector3, List<T>> defaultItemCreator)
    : QuadrantMap<List<T>>(cellSize, defaultItemCreator) where T : notnull
{
    private readonly Dictionary<T, List<T>> _lists = [];        // list that holds each item

    /// <summary>Moves an item to the cell of its new position, or adds it.</summary>
    public void AddOrUpdateItem(Vector3 position, T value)
    {
        List<T> list = this[position];
        if (_lists.TryGetValue(value, out List<T>? current))
        {
            if (current == list)
                return;
            current.Remove(value);
        }
        list.Add(value);
        _lists[value] = list;
    }

    public void RemoveItem(T value)
    {
        if (_lists.Remove(value, out List<T>? list))
            list.Remove(value);
    }
}
