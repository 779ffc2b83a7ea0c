/*
 * Combines indexed reading with the change events, adding nothing of its own.
 */
namespace Orvane.Quellmark.Utils.CollectionWrappers;

public interface IObservableReadOnlyList<T> : IObservableReadOnlyCollection<T>, IReadOnlyList<T>;
