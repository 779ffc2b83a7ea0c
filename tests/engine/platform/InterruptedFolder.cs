namespace Tests;

/// <summary>A folder in memory that simulates the end of the program after a given number of file changes, or a slow disk.</summary>
internal sealed class InterruptedFolder : IFolder
{
    private readonly MemoryFolder _files = new();

    /// <summary>File changes that still succeed before the program is killed.</summary>
    public int ChangesBeforeCrash { get; set; } = int.MaxValue;

    /// <summary>Part of the interrupted text that is still written, from 0 to 1.</summary>
    public float WrittenPart { get; set; }

    /// <summary>While this event is reset, writing is blocked.</summary>
    public ManualResetEventSlim IsReady { get; } = new(initialState: true);

    public string Path => _files.Path;

    public bool Has(string name) => _files.Has(name);

    public string Read(string name) => _files.Read(name);

    public void Write(string name, string text)
    {
        IsReady.Wait();
        if (ChangesBeforeCrash == 0)
            _files.Write(name, text[..(int)(text.Length * WrittenPart)]);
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
        if (ChangesBeforeCrash-- == 0)
            throw new KilledException();
    }
}

/// <summary>Simulates the end of the process. No code of the game may catch it.</summary>
internal sealed class KilledException : Exception;
