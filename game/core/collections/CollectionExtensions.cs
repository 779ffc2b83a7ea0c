using System.Diagnostics.CodeAnalysis;

namespace Orvane.Core;

/// <summary>Extensions for lists and sequences.</summary>
public static partial class CollectionExtensions
{
    private static RandomNumbers Generator => Game.Current.Random;

    public static IEnumerable<T> ForEach<T>(this IEnumerable<T> sequence, Action<T> action)
    {
        ArgumentNullException.ThrowIfNull(action);
        foreach (T item in sequence)
            action(item);
        return sequence;
    }

    public static T Random<T>(this IList<T> list) => list[Generator.Range(0, list.Count)];

    /// <summary>Enumerates the sequence twice: for its length, and for the element.</summary>
    public static T Random<T>(this IEnumerable<T> sequence) => sequence.ElementAt(Generator.Range(0, sequence.Count()));

    public static T? RandomOrDefault<T>(this IList<T> list) => list.Count == 0 ? default : list.Random();

    public static T? RandomOrDefault<T>(this IEnumerable<T> sequence) => sequence.Any() ? sequence.Random() : default;

    /// <summary>Removes all matching values and returns their number.</summary>
    public static int RemoveAll<T>(this LinkedList<T> list, Predicate<T>? predicate)
    {
        int count = list.Count;
        LinkedListNode<T>? node = predicate is null ? null : list.First;
        while (node is not null)
        {
            LinkedListNode<T>? next = node.Next;
            if (predicate!(node.Value))
                list.Remove(node);
            node = next;
        }
        return count - list.Count;
    }

    public static bool Contains<T>(this T[] array, T item) => Array.IndexOf(array, item) >= 0;

    /// <returns>-1 if the list does not contain the item.</returns>
    public static int IndexOf<T>(this IReadOnlyList<T> list, T item)
    {
        for (int i = 0; i < list.Count; i++)
        {
            if (EqualityComparer<T>.Default.Equals(list[i], item))
                return i;
        }
        return -1;
    }

    /// <returns>-1 if no item matches.</returns>
    public static int IndexOf<T>(this IReadOnlyList<T> list, Predicate<T> predicate)
    {
        for (int i = 0; i < list.Count; i++)
        {
            if (predicate(list[i]))
                return i;
        }
        return -1;
    }

    /// <summary>Finds the element at an index, limited to the range of the list.</summary>
    public static bool TryGetItemClamped<T>(this IReadOnlyList<T>? list, int index, [MaybeNullWhen(false)] out T item)
    {
        item = default;
        if (list is null or { Count: 0 })
            return false;
        item = list[Math.Clamp(index, 0, list.Count - 1)];
        return true;
    }

    /// <summary>Like <see cref="TryGetItemClamped"/>. Returns the default for an empty list or null.</summary>
    [return: NotNullIfNotNull(nameof(defaultValue))]
    public static T? GetItemClampedOrDefault<T>(this IReadOnlyList<T>? list, int index, T? defaultValue = default) =>
        list.TryGetItemClamped(index, out T? item) ? item! : defaultValue;

    public static float MaxOrDefault<T>(this IEnumerable<T> sequence, Func<T, float> selector, float defaultValue = 0) =>
        sequence.Select(selector).DefaultIfEmpty(defaultValue).Max();

    public static int MaxOrDefault<T>(this IEnumerable<T> sequence, Func<T, int> selector, int defaultValue = 0) =>
        sequence.Select(selector).DefaultIfEmpty(defaultValue).Max();

    public static float MinOrDefault<T>(this IEnumerable<T> sequence, Func<T, float> selector, float defaultValue = 0) =>
        sequence.Select(selector).DefaultIfEmpty(defaultValue).Min();

    public static int MinOrDefault<T>(this IEnumerable<T> sequence, Func<T, int> selector, int defaultValue = 0) =>
        sequence.Select(selector).DefaultIfEmpty(defaultValue).Min();
}
