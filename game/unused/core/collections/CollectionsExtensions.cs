/// <summary>Random elements, order and ranges of lists and arrays.</summary>
public static class CollectionsExtensions
{
    private static RandomNumbers Generator => Game.Current.Random;

    /// <summary>Returns a random element from <paramref name="startIndex"/> on, or the default if there is none.</summary>
    public static T? RandomValue<T>(this IList<T> list, int startIndex = 0)
    {
        // Checked first, so an empty list gives the default whatever the start index is. Otherwise
        // the index must lie within the list, or the checks below throw.
        if (list.Count == 0)
            return default;
        ArgumentOutOfRangeException.ThrowIfNegative(startIndex);
        ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual(startIndex, list.Count);
        return list[Generator.Range(startIndex, list.Count)];
    }

    /// <summary>
    /// Changes the list itself and returns the same instance, so that calls can be chained.
    /// </summary>
    public static List<T> Shuffle<T>(this List<T> list)
    {
        ShuffleForward(list);
        return list;
    }

    public static T[] Shuffle<T>(this T[] array)
    {
        ShuffleForward(array);
        return array;
    }

    /// <summary>
    /// The other elements keep their order: index 2 of a, b, c, d gives c, a, b, d.
    /// </summary>
    public static void MoveItemAtIndexToFront<T>(this List<T> list, int index)
    {
        T item = list[index];
        list.RemoveAt(index);
        list.Insert(0, item);
    }

    public static void MoveItemAtIndexToBack<T>(this List<T> list, int index)
    {
        T item = list[index];
        list.RemoveAt(index);
        list.Add(item);
    }

    /// <summary>Moves an element towards the start. The elements in between move up by one.</summary>
    public static void MoveWithinArray<T>(this T[] array, int source, int dest)
    {
        // Saved first, because the copy overwrites this slot.
        T item = array[source];
        // Array.Copy handles the overlap correctly. Moving from 3 to 1 copies slots 1 and 2 to 2
        // and 3. A destination after the source gives a negative length, which throws.
        Array.Copy(array, dest, array, dest + 1, source - dest);
        array[dest] = item;
    }

    public static T[] SubArray<T>(this T[] data, int index, int length)
    {
        var part = new T[length];
        Array.Copy(data, index, part, 0, length);
        return part;
    }

    /// <summary>Returns a new array without the element.</summary>
    public static T[] RemoveAt<T>(this T[] source, int index)
    {
        var rest = new T[source.Length - 1];
        // Copies the part before the element, then the part after it. For index 1 of a, b, c, d
        // that is a, then c and d.
        Array.Copy(source, rest, index);
        Array.Copy(source, index + 1, rest, index, rest.Length - index);
        return rest;
    }

    public static T RandomEnumValue<T>() where T : struct, Enum
    {
        // A value that has two names in the enum is listed twice, and so is twice as likely.
        T[] values = Enum.GetValues<T>();
        return values[Generator.Range(0, values.Length)];
    }

    /// <summary>
    /// Compares as sets, so duplicates don't matter. An empty lookup list gives true here, but
    /// false in ContainsAny.
    /// </summary>
    public static bool ContainsAll<T>(this IEnumerable<T> containingList, IEnumerable<T> lookupList) => !lookupList.Except(containingList).Any();

    public static bool ContainsAny<T>(this IEnumerable<T> containingList, IEnumerable<T> lookupList) => containingList.Intersect(lookupList).Any();

    private static void ShuffleForward<T>(IList<T> list)
    {
        for (int i = 0; i < list.Count; i++)
        {
            // The range starts at i itself, so an element may stay in place. Leaving i out would
            // make some orders impossible, such as the unchanged one.
            int chosen = Generator.Range(i, list.Count);
            (list[i], list[chosen]) = (list[chosen], list[i]);
        }
    }
}
