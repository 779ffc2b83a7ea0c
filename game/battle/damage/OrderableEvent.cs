public abstract class OrderableEvent<T> : IOrderableEvent<T>
{
    private readonly SortedList<int, Action<T>> _list = [];

    public bool HasHandlers => _list.Count > 0;

    public void AddHandler(int order, Action<T> handler) => _list.Add(order, handler);

    public void RemoveHandler(int order) => _list.Remove(order);

    public void Execute(T args) => InternalExecute(_list, args);

    protected abstract void InternalExecute(SortedList<int, Action<T>> handlers, T args);
}
