namespace Tests;

/// <summary>A disk on which the program can be killed at any step.</summary>
internal sealed class FrailFolder : IFolder
{
    private readonly MemoryFolder _files = new();

    /// <summary>How many more changes of files succeed before the program is killed.</summary>
    public int StepsToLive { get; set; } = int.MaxValue;

    /// <summary>How much of the last text still reaches the disk.</summary>
    public float LastPart { get; set; }

    public string Path => _files.Path;

    public bool Has(string name) => _files.Has(name);

    public string Read(string name) => _files.Read(name);

    public void Write(string name, string text)
    {
        if (StepsToLive == 0)
            _files.Write(name, text[..(int)(text.Length * LastPart)]);
        Step();
        _files.Write(name, text);
    }

    public long Append(string name, string text)
    {
        Step();
        return _files.Append(name, text);
    }

    public void Occupy(string name, int bytes)
    {
        Step();
        _files.Occupy(name, bytes);
    }

    public void Move(string name, string newName)
    {
        Step();
        _files.Move(name, newName);
    }

    public void Delete(string name)
    {
        Step();
        _files.Delete(name);
    }

    public string[] List(string below) => _files.List(below);

    private void Step()
    {
        if (StepsToLive-- == 0)
            throw new KilledException();
    }
}

/// <summary>Nothing in the program can catch the end of its process.</summary>
internal sealed class KilledException : Exception;
