namespace Tests;

/// <summary>A disk on which the program can be killed at any step, and which can run full.</summary>
internal sealed class FrailFolder : IFolder
{
    private readonly MemoryFolder _files = new();
    private readonly Dictionary<string, int> _sizes = [];

    /// <summary>How many more changes of files succeed before the program is killed.</summary>
    public int StepsToLive { get; set; } = int.MaxValue;

    /// <summary>How much of the last text still reaches the disk.</summary>
    public float LastPart { get; set; }

    public int Size { get; set; } = int.MaxValue;

    public string Path => _files.Path;

    public bool Has(string name) => _files.Has(name);

    public string Read(string name) => _files.Read(name);

    public void Write(string name, string text)
    {
        if (StepsToLive == 0)
            _files.Write(name, text[..(int)(text.Length * LastPart)]);
        Step();
        Take(name, text.Length);
        _files.Write(name, text);
    }

    public void Occupy(string name, int bytes)
    {
        Step();
        Take(name, bytes);
        _files.Occupy(name, bytes);
    }

    public void Move(string name, string newName)
    {
        Step();
        _files.Move(name, newName);
        _sizes.Remove(name, out int size);
        _sizes[newName] = size;
    }

    public void Delete(string name)
    {
        Step();
        _files.Delete(name);
        _sizes.Remove(name);
    }

    public string[] List(string below) => _files.List(below);

    private void Step()
    {
        if (StepsToLive-- == 0)
            throw new KilledException();
    }

    private void Take(string name, int size)
    {
        _sizes.Remove(name);
        if (_sizes.Values.Sum() + size > Size)
        {
            _files.Write(name, "");
            throw new DiskFullException(name);
        }
        _sizes[name] = size;
    }
}

/// <summary>Nothing in the program can catch the end of its process.</summary>
internal sealed class KilledException : Exception;
