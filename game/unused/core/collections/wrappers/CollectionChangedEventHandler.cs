/*
 * Passes the affected items together as one sequence per event.
 */
namespace Orvane.Quellmark.Utils.CollectionWrappers;

public delegate void CollectionChangedEventHandler<T>(IEnumerable<T> items);
