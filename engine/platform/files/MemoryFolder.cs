namespace Engine.Platform;

/// <summary>Files that are gone with the program.</summary>
public sealed class MemoryFolder : IFolder
{
    private readonly SortedDictionary<string, string> _files = new(StringComparer.Ordinal);

    public string Path => "memory";

    public bool Has(string name) => _files.ContainsKey(name);

    public string Read(string name) => _files.GetValueOrDefault(name) ?? throw new FileNotFoundException(name);

    public void Write(string name, string text) => _files[name] = text;

    public void Occupy(string name, int bytes) => _files[name] = "";

    public void Move(string name, string newName)
    {
        string text = Read(name);
        _files.Remove(name);
        _files[newName] = text;
    }

    public void Delete(string name) => _files.Remove(name);

    public string[] List(string below) => [.. _files.Keys.Where(name => name.StartsWith($"{below}/", StringComparison.Ordinal))];
}
