using System.Runtime.InteropServices;
using System.Text;

namespace Engine.Platform;

/// <summary>A folder on the disk. Only one program at a time can open it, unless it is shared. Thread-safe, except for two writers of the same file.</summary>
public sealed partial class DiskFolder : IFolder, IDisposable
{
    private const string LockName = "lock";
    private const int Attempts = 5;

    /// <summary>Max number of characters that are read. The game's own files are much smaller, and a damaged file can be larger than the memory.</summary>
    private const int MaxLength = 32 << 20;

    private static readonly TimeSpan s_attemptInterval = TimeSpan.FromMilliseconds(100);

    private readonly bool _isTemporary;
    private readonly bool _isShared;
    private readonly Lock _taking = new();
    private FileStream? _lock;

    private DiskFolder(string path, bool isTemporary = false, bool isShared = false)
    {
        Path = System.IO.Path.GetFullPath(path);
        (_isTemporary, _isShared) = (isTemporary, isShared);
        if (!isShared)
            Take();
    }

    public string Path { get; }

    /// <exception cref="FolderInUseException">Another program uses the folder.</exception>
    public static DiskFolder Open(string path) => new(path);

    /// <summary>Opens a folder that several programs may use. Accesses the disk only when a file is used.</summary>
    public static DiskFolder OpenShared(string path) => new(path, isShared: true);

    /// <summary>Creates a folder that is deleted at the end.</summary>
    public static DiskFolder OpenTemporary() => new(Directory.CreateTempSubdirectory().FullName, isTemporary: true);

    public bool Has(string name) => Retry(() => (int)new FileInfo(PathOf(name)).Attributes != -1);      // File.Exists also returns false if the disk does not answer

    /// <summary>Reads a file, or the beginning of a very large one.</summary>
    public string Read(string name) => Retry(() =>
    {
        if (new FileInfo(PathOf(name)).Length <= MaxLength)
            return File.ReadAllText(PathOf(name));
        using var file = new StreamReader(PathOf(name));
        char[] start = new char[MaxLength];
        return new string(start, 0, file.ReadBlock(start));
    });

    public void Write(string name, string text) => Write(name, Encoding.UTF8.GetBytes(text), flushToDisk: true);

    public long Append(string name, string text) => Write(name, Encoding.UTF8.GetBytes(text), flushToDisk: false, FileMode.Append);

    public void Occupy(string name, int bytes) => Write(name, new byte[bytes], flushToDisk: false);

    public void Move(string name, string newName)
    {
        Directory.CreateDirectory(System.IO.Path.GetDirectoryName(PathOf(newName))!);
        Retry(() =>
        {
            File.Move(PathOf(name), PathOf(newName), overwrite: true);
            return true;
        });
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

    /// <summary>Another program may have deleted and created the lock file. The times of two files always differ.</summary>
    private bool IsHeld => _lock is not null && File.GetLastWriteTimeUtc(_lock.SafeFileHandle) == File.GetLastWriteTimeUtc(PathOf(LockName));

    /// <summary>Creates the folder if necessary, and locks it.</summary>
    /// <exception cref="FolderInUseException">Another program uses the folder.</exception>
    private void Take()
    {
        _lock?.Dispose();
        _lock = null;
        try
        {
            Directory.CreateDirectory(Path);
            _lock = OpenLock();
        }
        catch (IOException exception) when (IsHeldByAnother(exception))
        {
            throw new FolderInUseException(Path);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // The folder is read-only. The caller's own file fails too.
        }
    }

    private FileStream OpenLock()
    {
        FileStream Open() => new(PathOf(LockName), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        try
        {
            return Open();
        }
        catch (UnauthorizedAccessException)
        {
            File.Delete(PathOf(LockName));          // it belongs to another user, for example after a start with sudo
            return Open();
        }
    }

    /// <summary>Tries for half a second, because a virus scanner or a backup may lock a file for a moment.</summary>
    private static T Retry<T>(Func<T> access)
    {
        for (int attempt = 1; ; attempt++)
        {
            try
            {
                return access();
            }
            catch (Exception exception) when (attempt < Attempts && exception is (IOException and not FileNotFoundException) or UnauthorizedAccessException)
            {
                Thread.Sleep(s_attemptInterval);
            }
        }
    }

    private string PathOf(string name) => System.IO.Path.Combine(Path, name);

    /// <returns>Size of the file in bytes.</returns>
    private long Write(string name, byte[] bytes, bool flushToDisk, FileMode mode = FileMode.Create)
    {
        lock (_taking)
        {
            if (!_isShared && !IsHeld)
                Take();
        }
        try
        {
            Directory.CreateDirectory(System.IO.Path.GetDirectoryName(PathOf(name))!);
            if (mode == FileMode.Create)
                File.Delete(PathOf(name));          // a link would lead to another file, which would be overwritten
            using var file = new FileStream(PathOf(name), mode, FileAccess.Write, FileShare.None);
            file.Write(bytes);
            if (flushToDisk)
                FlushToDisk(file);
            return file.Position;
        }
        catch (IOException exception) when (MeansFull(exception))
        {
            throw new DiskFullException(PathOf(name), exception);
        }
    }

    /// <summary>On Linux, .NET does not report a flush that fails.</summary>
    private static void FlushToDisk(FileStream file)
    {
        const int NotSupported = 22;
        file.Flush(flushToDisk: !OperatingSystem.IsLinux());
        if (OperatingSystem.IsLinux() && Synchronize(file.SafeFileHandle) != 0 && Marshal.GetLastPInvokeError() is not NotSupported and var error)
            throw new IOException(Marshal.GetPInvokeErrorMessage(error), error);
    }

    [LibraryImport("libc", EntryPoint = "fsync", SetLastError = true)]
    private static partial int Synchronize(SafeHandle file);

    // .NET has no exception types for these errors, and their numbers depend on the system.

    private static bool IsHeldByAnother(IOException exception) => OperatingSystem.IsWindows()
        ? (exception.HResult & 0xFFFF) is 32 or 33
        : exception.HResult == (OperatingSystem.IsLinux() ? 11 : 35);

    private static bool MeansFull(IOException exception) => OperatingSystem.IsWindows()
        ? (exception.HResult & 0xFFFF) is 39 or 112
        : exception.HResult is 28 or 69 or 122;        // 69 and 122: the user's disk quota is exceeded
}
