namespace UIWindowManager;

public sealed partial class WindowManager
{
    /// <summary>Lower priorities first; among equals, whoever came first.</summary>
    private sealed class WindowsQueue : IWindowsQueue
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

        /// <summary>Of those that share a tag, only the ones with the highest number stay. The new one may be dropped, or drive others out.</summary>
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

        public QueuedWindowHandler Dequeue()
        {
            QueuedWindowHandler first = _list[0].Entry;
            _list.RemoveAt(0);
            return first;
        }

        public void Clear() => _list.Clear();
    }
}
