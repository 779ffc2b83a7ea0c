/*
 * Lets listeners follow a read-only collection through separate events for added, removed and
 * replaced items.
 */
namespace Orvane.Quellmark.Utils.CollectionWrappers;

public interface IObservableReadOnlyCollection<T> : IReadOnlyCollection<T>
{
    event CollectionChangedEventHandler<T>? ItemsAdded;
    event CollectionChangedEventHandler<T>? ItemsRemoved;
    event ItemReplacedEventHandler<int, T>? ItemReplaced;
}
