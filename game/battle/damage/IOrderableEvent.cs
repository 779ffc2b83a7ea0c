/// <summary>Event that calls its handlers in a fixed order. The order number also identifies the handler.</summary>
public interface IOrderableEvent<T>
{
    /// <summary>Throws if the order number is already used.</summary>
    void AddHandler(int order, Action<T> handler);

    void RemoveHandler(int order);
}
