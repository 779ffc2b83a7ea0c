namespace Engine.Platform;

/// <summary>A folder for the program's files. A name may include a subfolder: "damaged/x.json".</summary>
/// <remarks>
/// Disk errors are thrown as <see cref="IOException"/> or <see cref="UnauthorizedAccessException"/>, and a full disk as
/// <see cref="DiskFullException"/>.
/// </remarks>
public interface IFolder
{
    string Path { get; }

    /// <summary>Returns false only if the file is certainly missing. Throws if the disk does not answer.</summary>
    bool Has(string name);

    string Read(string name);

    /// <summary>Replaces a file. Returns once the data is on the device.</summary>
    void Write(string name, string text);

    /// <summary>Appends to a file, which is created if necessary. Unlike <see cref="Write"/>, it does not wait for the device.</summary>
    /// <returns>Size of the file in bytes.</returns>
    long Append(string name, string text);

    /// <summary>Creates a file of this size, to reserve disk space.</summary>
    void Occupy(string name, int bytes);

    /// <summary>Renames a file in one step, and replaces an existing one.</summary>
    void Move(string name, string newName);

    /// <summary>Deletes a file if it exists.</summary>
    void Delete(string name);

    /// <summary>Returns the names of the files in a subfolder.</summary>
    string[] List(string below);
}
