/*
 * Wraps a list without offering a way to add or remove elements. It holds no copy, so writes
 * through the indexer reach the wrapped list, and changes made there show up here.
 */
using System.Collections;

namespace Orvane.Quellmark.Utils.CollectionWrappers;

/// <summary>List of fixed length whose elements can be changed.</summary>
public sealed class CollectionIndexer<T>(IList<T> collection) : IEnumerable<T>
{
    public int Count => collection.Count;

    public T this[int index]
    {
        get => collection[index];
        set => collection[index] = value;
    }

    public IEnumerator<T> GetEnumerator() => collection.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
