namespace UIWindowManager;

/// <summary>Queue that is sorted by priority, lowest first, and then by order of arrival.</summary>
internal sealed class WindowsQueue : IWindowsQueue
{
    private readonly List<(int Priority, QueuedWindowHandler Entry)> _list = [];

    public int Count => _list.Count;

    public IReadOnlyList<IQueuedWindowHandler> Handlers => [.. _list.Select(item => item.Entry)];

    public IEnumerable<QueuedWindowHandler> Kept => _list.Select(item => item.Entry).Where(entry => entry.KeepInqueueUntilShown);

    public void Enqueue(QueuedWindowHandler entry)
    {
        int priority = entry.Handler.DataCopy.Priority;
        int index = _list.FindIndex(item => item.Priority > priority);
        _list.Insert(index < 0 ? _list.Count : index, (priority, entry));
    }

    /// <summary>Adds a window. Of windows with the same tag, only those with the highest priority value stay, so the new one may be ignored or replace others.</summary>
    public void EnqueueUnlessReplaced(QueuedWindowHandler entry)
    {
        WindowData wanted = entry.Handler.DataCopy;
        if (_list.Exists(item => IsRival(item.Entry) && wanted.Priority < PriorityOf(item.Entry)))
            return;
        _list.RemoveAll(item => IsRival(item.Entry) && wanted.Priority > PriorityOf(item.Entry));
        Enqueue(entry);

        bool IsRival(QueuedWindowHandler other) => wanted.HasTag(other.Handler.DataCopy.Tags);
        static int PriorityOf(QueuedWindowHandler other) => other.Handler.DataCopy.Priority;
    }

    public QueuedWindowHandler Peek() => _list[0].Entry;

    public QueuedWindowHandler Dequeue()
    {
        QueuedWindowHandler first = Peek();
        _list.RemoveAt(0);
        return first;
    }

    public void Clear() => _list.Clear();
}
