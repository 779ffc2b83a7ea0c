using System.Security.Cryptography;
using System.Text;

namespace Engine.Platform;

/// <summary>Keeps what takes long to compute as files, from one run to the next. Any thread may use it.</summary>
/// <remarks>A file is named by the engine's build and the hash of all that its content was computed from. The files may be deleted at any time.</remarks>
public sealed class ComputedFiles
{
    /// <summary>In bytes. Above it the files that were read longest ago are deleted at the next start.</summary>
    private const long MaxSize = 256 << 20;

    private static readonly string s_build = typeof(ComputedFiles).Module.ModuleVersionId.ToString("N")[..8];

    private readonly string _folder;

    static ComputedFiles() => Statics.ResetWith(() => Current = null);

    public ComputedFiles(string folder)
    {
        _folder = folder;
        _ = Task.Run(() => Try(Trim));
    }

    /// <summary>Null: everything is computed anew.</summary>
    public static ComputedFiles? Current { get; set; }

    /// <param name="inputs">Hash of all that the content is computed from.</param>
    public static string KeyOf(IncrementalHash inputs) => s_build + Convert.ToHexString(inputs.GetCurrentHash().AsSpan(0, 16));

    /// <param name="inputs">Text that names all that the content is computed from.</param>
    public static string KeyOf(string inputs) => s_build + Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(inputs)).AsSpan(0, 16));

    /// <summary>Takes the content from an earlier run, or computes it.</summary>
    /// <param name="key">See <see cref="KeyOf(string)"/>.</param>
    /// <param name="size">In bytes. A file of another size is damaged.</param>
    /// <param name="compute">Returns the content.</param>
    public static byte[] Get(string key, int size, Func<byte[]> compute)
    {
        if (Current?.Find(key) is { } kept && kept.Length == size)
            return kept;
        byte[] content = compute();
        Current?.Add(key, content);
        return content;
    }

    /// <summary>Returns what an earlier run has kept, or null.</summary>
    public byte[]? Find(string key)
    {
        byte[]? content = null;
        string path = Path.Combine(_folder, key);
        Try(() => content = File.Exists(path) ? File.ReadAllBytes(path) : null);
        return content;
    }

    public void Add(string key, byte[] content)
    {
        string path = Path.Combine(_folder, key), unfinished = $"{path}.{Environment.ProcessId}";
        Try(() =>
        {
            Directory.CreateDirectory(_folder);
            File.WriteAllBytes(unfinished, content);
            File.Move(unfinished, path, overwrite: true);
        });
    }

    /// <summary>Without these files the game only starts more slowly.</summary>
    private static void Try(Action action)
    {
        try
        {
            action();
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException) { }
    }

    private void Trim()
    {
        if (!Directory.Exists(_folder))
            return;
        long size = 0;
        foreach (FileInfo file in new DirectoryInfo(_folder).GetFiles().OrderByDescending(file => file.LastAccessTimeUtc))
        {
            size += file.Length;
            if (size > MaxSize)
                file.Delete();
        }
    }
}
