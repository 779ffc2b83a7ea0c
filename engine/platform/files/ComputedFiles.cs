using System.Buffers.Binary;
using System.IO.MemoryMappedFiles;
using System.Security.Cryptography;
using System.Text;

namespace Engine.Platform;

/// <summary>Keeps the results of long computations as files between runs. Thread-safe.</summary>
/// <remarks>
/// A file name contains the engine's build and a hash of all inputs. The files may be deleted at any time. Each ends with a checksum, because a
/// power cut can leave a file of the right size without its content.
/// </remarks>
public sealed class ComputedFiles
{
    /// <summary>Bytes. Above this, files are deleted at the next start: first those of other builds, then the large ones that were not used for the longest time.</summary>
    private const long MaxSize = 384 << 20;

    /// <summary>Bytes. Smaller files take as long to compute as large ones, so they are kept longer.</summary>
    private const long LargeFile = 1 << 20;

    private static readonly string s_build = typeof(ComputedFiles).Module.ModuleVersionId.ToString("N")[..8];

    private readonly string _folder;

    static ComputedFiles() => Statics.ResetWith(() => Current = null);

    public ComputedFiles(string folder)
    {
        _folder = folder;
        _ = Task.Run(() => Try(Trim));
    }

    /// <summary>Null: nothing is kept.</summary>
    public static ComputedFiles? Current { get; set; }

    /// <param name="inputs">Hash of everything that the content depends on.</param>
    public static string KeyOf(IncrementalHash inputs) => s_build + Convert.ToHexString(inputs.GetCurrentHash().AsSpan(0, 16));

    /// <param name="inputs">Text that identifies everything that the content depends on.</param>
    public static string KeyOf(string inputs) => s_build + Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(inputs)).AsSpan(0, 16));

    /// <summary>Returns the content of an earlier run, or computes it.</summary>
    /// <param name="key">See <see cref="KeyOf(string)"/>.</param>
    /// <param name="size">Bytes. A file of another size is damaged.</param>
    /// <param name="compute">Returns the content.</param>
    public static byte[] Get(string key, int size, Func<byte[]> compute)
    {
        if (Current?.Find(key, size) is { } kept)
            return kept;
        byte[] content = compute();
        Current?.Add(key, content);
        return content;
    }

    /// <summary>Hands a pointer to the content of an earlier run to the caller, without a copy: it may be large.</summary>
    /// <returns>False if there is none, or it is damaged.</returns>
    public unsafe bool TryUse(string key, int size, Action<nint> use)
    {
        string path = Path.Combine(_folder, key);
        if (!HasSize(path, size + Checksum.Size))
            return false;
        bool isUsed = false;
        Try(() =>
        {
            using var file = MemoryMappedFile.CreateFromFile(path, FileMode.Open, mapName: null, capacity: 0, MemoryMappedFileAccess.Read);
            using MemoryMappedViewAccessor view = file.CreateViewAccessor(0, size + Checksum.Size, MemoryMappedFileAccess.Read);
            nint content = view.SafeMemoryMappedViewHandle.DangerousGetHandle();
            if (!IsSound(new ReadOnlySpan<byte>((void*)content, size + Checksum.Size)))
                return;
            use(content);
            isUsed = true;
            File.SetLastAccessTimeUtc(path, TimeProvider.System.GetUtcNow().UtcDateTime);         // most systems do this only once a day, or never
        });
        return isUsed;
    }

    public void Add(string key, ReadOnlySpan<byte> content)
    {
        string path = Path.Combine(_folder, key), unfinished = $"{path}.part";        // one name, so that the next attempt replaces what a crash has left
        try
        {
            Directory.CreateDirectory(_folder);
            using (FileStream file = File.Create(unfinished))
            {
                Span<byte> checksum = stackalloc byte[Checksum.Size];
                BinaryPrimitives.WriteUInt64LittleEndian(checksum, Checksum.Of(content));
                file.Write(content);
                file.Write(checksum);
            }
            File.Move(unfinished, path, overwrite: true);
        }
        catch (Exception exception) when (IsHarmless(exception)) { }
    }

    /// <summary>Without these files the game only starts more slowly, so most errors are ignored.</summary>
    private static bool IsHarmless(Exception exception) => exception is IOException or UnauthorizedAccessException;

    private static void Try(Action action)
    {
        try
        {
            action();
        }
        catch (Exception exception) when (IsHarmless(exception)) { }
    }

    /// <summary>Returns false also if there is no such file.</summary>
    private static bool HasSize(string path, int size) => new FileInfo(path) is { Exists: true } file && file.Length == size;

    /// <summary>Returns true if the last bytes are the checksum of the others.</summary>
    private static bool IsSound(ReadOnlySpan<byte> file) => Checksum.Of(file[..^Checksum.Size]) == BinaryPrimitives.ReadUInt64LittleEndian(file[^Checksum.Size..]);

    private unsafe byte[]? Find(string key, int size)
    {
        byte[]? content = null;
        TryUse(key, size, kept => content = new ReadOnlySpan<byte>((void*)kept, size).ToArray());
        return content;
    }

    private void Trim()
    {
        if (!Directory.Exists(_folder))
            return;
        long size = 0;
        IEnumerable<FileInfo> files = new DirectoryInfo(_folder).GetFiles()
            .OrderByDescending(file => file.Name.StartsWith(s_build, StringComparison.Ordinal))
            .ThenBy(file => file.Length > LargeFile)
            .ThenByDescending(file => file.LastAccessTimeUtc);
        foreach (FileInfo file in files)
        {
            size += file.Length;
            if (size > MaxSize)
                file.Delete();
        }
    }
}
