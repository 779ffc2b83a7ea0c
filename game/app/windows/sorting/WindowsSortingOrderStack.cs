namespace UIWindowManager.Sorting;

/// <summary>Order in which windows lie above each other. It can differ from the order of opening.</summary>
public sealed class WindowsSortingOrderStack
{
    private readonly List<ISortingOrderRange?> _stack = [];         // from the bottom

    public ISortingOrderRange? Topmost
    {
        get
        {
            RemoveInvalideItems();
            return _stack.LastOrDefault();
        }
    }

    /// <summary>Puts it on top, even if it is in the stack already.</summary>
    public void Push(ISortingOrderRange item) => _stack.Add(item);

    public bool PushUnique(ISortingOrderRange item)
    {
        if (_stack.Contains(item))
            return false;
        Push(item);
        return true;
    }

    /// <summary>Takes out the lowest one, if it is there several times.</summary>
    public bool Remove(ISortingOrderRange item) => _stack.Remove(item);

    /// <summary>Takes out what has been destroyed.</summary>
    public int RemoveInvalideItems() => _stack.RemoveAll(static item => !item.Exists());

    public void Clear() => _stack.Clear();
}
