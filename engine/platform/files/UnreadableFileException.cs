namespace Engine.Platform;

/// <summary>A preferences file exists but cannot be opened. Its content may be intact.</summary>
public sealed class UnreadableFileException(string path, Exception inner) : IOException($"{path} cannot be opened: {inner.Message}", inner)
{
    public string FileName => path;
}
