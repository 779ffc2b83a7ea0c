using System.Collections;

namespace Orvane.Core;

public static partial class CollectionExtensions
{
    /// <summary>Position of values that the reference list does not contain, for <see cref="SortLike"/>.</summary>
    public enum SortLikeException { MissingFirst, MissingLast }

    /// <summary>Like <see cref="ForEach"/>, but calls the action for each element only when it is enumerated.</summary>
    public static IEnumerable<T> ForEachDelayed<T>(this IEnumerable<T> sequence, Action<T> action)
    {
        ArgumentNullException.ThrowIfNull(action);
        foreach (T item in sequence)
        {
            action(item);
            yield return item;
        }
    }

    public static IEnumerable<T> NotNull<T>(this IEnumerable<T?> sequence) => sequence.Where(item => item is not null)!;

    public static IEnumerable<IEnumerable<T>> SplitBy<T>(this IEnumerable<T> source, int subCollectionSize)
    {
        ArgumentOutOfRangeException.ThrowIfLessThan(subCollectionSize, 1);
        return source.Index().GroupBy(element => element.Index / subCollectionSize, element => element.Item);
    }

    /// <summary>Sorts the elements by the position of their values in <paramref name="like"/>.</summary>
    public static IEnumerable<T> SortLike<T, TValue>(
        this IEnumerable<T> collection, IEnumerable<TValue> like, Func<T, TValue> selector, SortLikeException exception)
    {
        List<TValue> order = [.. like];
        return collection.OrderBy(item => order.IndexOf(selector(item)) switch
        {
            < 0 when exception == SortLikeException.MissingLast => int.MaxValue,
            int index => index,
        });
    }

    /// <summary>Returns the given number of random elements in their original order. All selections are equally likely.</summary>
    public static IEnumerable<T> TakeRandom<T>(this IEnumerable<T> sequence, int count)
    {
        int left = sequence.Count();
        foreach (T item in sequence)
        {
            if (count < 1 || left < 1)
                yield break;
            if (Generator.Value <= (float)count / left)
            {
                yield return item;
                count--;
            }
            left--;
        }
    }

    /// <summary>Returns each element with the given probability.</summary>
    public static IEnumerable<T> TakeRandom<T>(this IEnumerable<T> sequence, float probability) =>
        sequence.Where(_ => Generator.Value <= probability);

    /// <summary>Returns the remaining elements of an enumerator. The result can be enumerated only once.</summary>
    public static IEnumerable<T> AsEnumerable<T>(this IEnumerator<T> enumerator)
    {
        while (enumerator.MoveNext())
            yield return enumerator.Current;
    }

    public static IEnumerable AsEnumerable(this IEnumerator enumerator)
    {
        while (enumerator.MoveNext())
            yield return enumerator.Current;
    }

    public static LoopEnumerator<T> AsLoopCollection<T>(this IEnumerable<T> sequence) => new(sequence);

    public static T PopFirst<T>(this IList<T> list) => list.Pop(list.First(), 0);

    public static T PopLast<T>(this IList<T> list) => list.Pop(list.Last(), list.Count - 1);

    public static T PopRandom<T>(this IList<T> list)
    {
        int index = Generator.Range(0, list.Count);
        return list.Pop(list[index], index);
    }

    public static T? PopFirstOrDefault<T>(this IList<T> list) => list.Count == 0 ? default : list.PopFirst();

    public static T? PopLastOrDefault<T>(this IList<T> list) => list.Count == 0 ? default : list.PopLast();

    public static T? PopRandomOrDefault<T>(this IList<T> list) => list.Count == 0 ? default : list.PopRandom();

    /// <summary>Shuffles in place, starting at the end. <see cref="CollectionsExtensions"/> has another version for lists, which uses one more random number.</summary>
    public static void Shuffle<T>(this IList<T> list)
    {
        for (int left = list.Count; left > 1; left--)
        {
            int chosen = Generator.Range(0, left);
            (list[chosen], list[left - 1]) = (list[left - 1], list[chosen]);
        }
    }

    /// <returns>False if the list already contains the value.</returns>
    public static bool AddUnique<T>(this IList<T> list, T value)
    {
        if (list.Contains(value))
            return false;
        list.Add(value);
        return true;
    }

    /// <returns>Number of values that were added.</returns>
    public static int AddUnique<T>(this IList<T> list, IEnumerable<T> values) => values.Count(value => list.AddUnique(value));

    public static TItem AddAndGet<T, TItem>(this IList<T> list, TItem item) where TItem : T
    {
        list.Add(item);
        return item;
    }

    public static bool ContainsAny<T>(this IEnumerable<T> collection, IEnumerable<T> any) => any.Any(collection.Contains);

    private static T Pop<T>(this IList<T> list, T item, int index)
    {
        list.RemoveAt(index);
        return item;
    }

    /// <summary>Endlessly repeats a sequence.</summary>
    public sealed class LoopEnumerator<T> : IEnumerator<T>
    {
        private readonly IEnumerator<T> _enumerator;

        public LoopEnumerator(IEnumerable<T> sequence) : this(sequence.GetEnumerator()) { }

        public LoopEnumerator(IEnumerator<T> enumerator)
        {
            _enumerator = enumerator;
            _enumerator.Reset();
        }

        public T Current => _enumerator.Current;

        object? IEnumerator.Current => Current;

        /// <returns>False only if the sequence is empty.</returns>
        public bool MoveNext()
        {
            if (_enumerator.MoveNext())
                return true;
            _enumerator.Reset();
            return _enumerator.MoveNext();
        }

        public void Reset() => _enumerator.Reset();

        public void Dispose() => _enumerator.Dispose();
    }
}
