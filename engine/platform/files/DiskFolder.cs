using System.Text;

namespace Engine.Platform;

/// <summary>A folder on the disk, held by one program at a time.</summary>
public sealed class DiskFolder : IFolder, IDisposable
{
    private readonly FileStream? _lock;
    private readonly bool _isTemporary;

    private DiskFolder(string path, bool isTemporary)
    {
        Path = System.IO.Path.GetFullPath(path);
        _isTemporary = isTemporary;
        try
        {
            Directory.CreateDirectory(Path);
            _lock = new FileStream(PathOf("lock"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException exception) when (IsHeldByAnother(exception))
        {
            throw new FolderInUseException(Path);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // A folder that cannot be written to: whoever wants to write will hear of it.
        }
    }

    public string Path { get; }

    /// <exception cref="FolderInUseException">Another program holds it.</exception>
    public static DiskFolder Open(string path) => new(path, isTemporary: false);

    /// <summary>A new one, deleted at the end.</summary>
    public static DiskFolder OpenTemporary() => new(Directory.CreateTempSubdirectory().FullName, isTemporary: true);

    public bool Has(string name) => File.Exists(PathOf(name));

    public string Read(string name) => File.ReadAllText(PathOf(name));

    public void Write(string name, string text) => Write(name, Encoding.UTF8.GetBytes(text), flushToDisk: true);

    public void Occupy(string name, int bytes) => Write(name, new byte[bytes], flushToDisk: false);

    public void Move(string name, string newName)
    {
        Directory.CreateDirectory(System.IO.Path.GetDirectoryName(PathOf(newName))!);
        File.Move(PathOf(name), PathOf(newName), overwrite: true);
    }

    public void Delete(string name) => File.Delete(PathOf(name));

    public string[] List(string below) =>
        Directory.Exists(PathOf(below)) ? [.. Directory.GetFiles(PathOf(below)).Select(file => $"{below}/{System.IO.Path.GetFileName(file)}")] : [];

    public void Dispose()
    {
        _lock?.Dispose();
        if (_isTemporary && Directory.Exists(Path))
            Directory.Delete(Path, recursive: true);
    }

    private string PathOf(string name) => System.IO.Path.Combine(Path, name);

    private void Write(string name, byte[] bytes, bool flushToDisk)
    {
        try
        {
            using var file = new FileStream(PathOf(name), FileMode.Create, FileAccess.Write, FileShare.None);
            file.Write(bytes);
            file.Flush(flushToDisk);
        }
        catch (IOException exception) when (MeansFull(exception))
        {
            throw new DiskFullException(PathOf(name), exception);
        }
    }

    // .NET has no exceptions of its own for these, and each system its own numbers.

    private static bool IsHeldByAnother(IOException exception) => OperatingSystem.IsWindows()
        ? (exception.HResult & 0xFFFF) is 32 or 33
        : exception.HResult == (OperatingSystem.IsLinux() ? 11 : 35);

    private static bool MeansFull(IOException exception) => OperatingSystem.IsWindows()
        ? (exception.HResult & 0xFFFF) is 39 or 112
        : exception.HResult is 28 or 69 or 122;        // 69 and 122: the player's share of the disk is used up
}
