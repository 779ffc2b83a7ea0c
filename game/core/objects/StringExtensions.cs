namespace Orvane.Quellmark;

/// <summary>Texts with one part replaced.</summary>
public static class StringExtensions
{
    /// <summary>Puts <paramref name="insert"/> where as many letters as <paramref name="remove"/> has were. Before the first letter nothing changes.</summary>
    public static string RemoveInsert(this string source, int index, string remove, string insert) =>
        index < 0 ? source : source.Remove(index, remove.Length).Insert(index, insert);

    public static string ReplaceFirst(this string source, string old, string replacement) =>
        source.RemoveInsert(source.IndexOf(old, StringComparison.CurrentCulture), old, replacement);

    public static string ReplaceLast(this string source, string old, string replacement) =>
        source.RemoveInsert(source.LastIndexOf(old, StringComparison.CurrentCulture), old, replacement);

    /// <summary>Writes over the letters from there on.</summary>
    public static string ReplaceAt(this string source, int index, string replacement) => source.RemoveInsert(index, replacement, replacement);
}
