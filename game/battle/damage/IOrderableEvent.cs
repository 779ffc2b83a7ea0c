/// <summary>An event whose handlers are told in a fixed order. Each is known by its number.</summary>
public interface IOrderableEvent<T>
{
    /// <summary>Fails when the number is taken.</summary>
    void AddHandler(int order, Action<T> handler);

    void RemoveHandler(int order);
}
