namespace Engine.Platform;

/// <summary>Files in memory, on a simulated disk with a size limit.</summary>
public sealed class MemoryFolder : IFolder
{
    private readonly SortedDictionary<string, (string Text, int Size)> _files = new(StringComparer.Ordinal);

    public string Path => "memory";

    /// <summary>Size of the simulated disk.</summary>
    public int Size { get; set; } = int.MaxValue;

    public int Used => _files.Values.Sum(file => file.Size);

    public bool Has(string name) => _files.ContainsKey(name);

    public string Read(string name) => _files.TryGetValue(name, out var file) ? file.Text : throw new FileNotFoundException(name);

    public void Write(string name, string text) => Put(name, text, text.Length);

    public long Append(string name, string text)
    {
        string whole = (Has(name) ? Read(name) : "") + text;
        Write(name, whole);
        return whole.Length;
    }

    public void Occupy(string name, int bytes) => Put(name, "", bytes);

    public void Move(string name, string newName)
    {
        if (!_files.Remove(name, out var file))
            throw new FileNotFoundException(name);
        _files[newName] = file;
    }

    public void Delete(string name) => _files.Remove(name);

    public string[] List(string below) => [.. _files.Keys.Where(name => name.StartsWith($"{below}/", StringComparison.Ordinal))];

    private void Put(string name, string text, int size)
    {
        _files[name] = ("", 0);         // as on a disk, the old content is lost even if the new one does not fit
        if (Used + size > Size)
            throw new DiskFullException(name);
        _files[name] = (text, size);
    }
}
