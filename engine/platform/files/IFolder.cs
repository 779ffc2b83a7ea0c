namespace Engine.Platform;

/// <summary>The folder in which the program keeps its files. Names may lead into a folder below: "damaged/x.json".</summary>
/// <remarks>
/// Whatever the disk refuses comes as an <see cref="IOException"/> or an <see cref="UnauthorizedAccessException"/>,
/// want of room as a <see cref="DiskFullException"/>.
/// </remarks>
public interface IFolder
{
    string Path { get; }

    bool Has(string name);

    string Read(string name);

    /// <summary>Replaces what is there, and returns once the device has it.</summary>
    void Write(string name, string text);

    /// <summary>Adds to the end of a file, which need not exist yet. Unlike <see cref="Write"/>, it does not wait for the device.</summary>
    /// <returns>The size of the file in bytes.</returns>
    long Append(string name, string text);

    /// <summary>Makes a file that only takes up room.</summary>
    void Occupy(string name, int bytes);

    /// <summary>In one step, in the place of what may be there.</summary>
    void Move(string name, string newName);

    /// <summary>Does nothing when there is no such file.</summary>
    void Delete(string name);

    /// <summary>The names of the files in a folder below.</summary>
    string[] List(string below);
}
