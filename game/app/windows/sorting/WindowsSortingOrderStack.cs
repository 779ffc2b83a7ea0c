namespace UIWindowManager.Sorting;

/// <summary>Windows in drawing order, which can differ from the order of opening.</summary>
public sealed class WindowsSortingOrderStack
{
    private readonly List<ISortingOrderRange?> _stack = [];         // from bottom to top

    public ISortingOrderRange? Topmost
    {
        get
        {
            RemoveInvalideItems();
            return _stack.LastOrDefault();
        }
    }

    /// <summary>Adds an item at the top, even if it is already in the stack.</summary>
    public void Push(ISortingOrderRange item) => _stack.Add(item);

    public bool PushUnique(ISortingOrderRange item)
    {
        if (_stack.Contains(item))
            return false;
        Push(item);
        return true;
    }

    /// <summary>Removes the lowest occurrence of an item.</summary>
    public bool Remove(ISortingOrderRange item) => _stack.Remove(item);

    /// <summary>Removes destroyed items.</summary>
    public int RemoveInvalideItems() => _stack.RemoveAll(static item => !item.Exists());

    public void Clear() => _stack.Clear();
}
