using System.Globalization;

namespace Engine.Platform;

/// <summary>Names of files that are kept in a subfolder instead of being deleted, such as "damaged/0012 2030-01-01 12.00.00 preferences.json".</summary>
/// <remarks>Numbers order the files, because the clock may have been wrong. Files without a number are the oldest.</remarks>
public static class FilesAside
{
    private const int Digits = 4;

    /// <summary>Returns the name for the next file that is put aside.</summary>
    public static string NextName(IFolder folder, string below, DateTime date, string name)
    {
        int last = folder.List(below).Select(NumberOf).DefaultIfEmpty().Max();
        return string.Create(CultureInfo.InvariantCulture, $"{below}/{last + 1:0000} {date:yyyy-MM-dd HH.mm.ss} {name}");
    }

    /// <summary>Deletes the oldest files whose names end with <paramref name="ending"/>.</summary>
    public static void DeleteOldest(IFolder folder, string below, string ending, int kept)
    {
        IEnumerable<string> newestFirst = folder.List(below).Where(file => file.EndsWith(ending, StringComparison.Ordinal))
            .OrderByDescending(NumberOf).ThenByDescending(file => file, StringComparer.Ordinal);
        foreach (string old in newestFirst.Skip(kept))
            folder.Delete(old);
    }

    private static int NumberOf(string path)
    {
        string start = path[(path.LastIndexOf('/') + 1)..].Split(' ')[0];
        return start.Length >= Digits && int.TryParse(start, NumberStyles.None, CultureInfo.InvariantCulture, out int number) ? number : 0;
    }
}
