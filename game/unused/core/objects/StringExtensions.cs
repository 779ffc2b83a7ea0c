namespace Orvane.Quellmark;

/// <summary>Copies of strings with one part replaced.</summary>
public static class StringExtensions
{
    /// <summary>Replaces as many characters as <paramref name="remove"/> has by <paramref name="insert"/>. A negative index changes nothing.</summary>
    public static string RemoveInsert(this string source, int index, string remove, string insert) =>
        index < 0 ? source : source.Remove(index, remove.Length).Insert(index, insert);

    public static string ReplaceFirst(this string source, string old, string replacement) =>
        source.RemoveInsert(source.IndexOf(old, StringComparison.CurrentCulture), old, replacement);

    public static string ReplaceLast(this string source, string old, string replacement) =>
        source.RemoveInsert(source.LastIndexOf(old, StringComparison.CurrentCulture), old, replacement);

    /// <summary>Overwrites the characters from an index on.</summary>
    public static string ReplaceAt(this string source, int index, string replacement) => source.RemoveInsert(index, replacement, replacement);
}
