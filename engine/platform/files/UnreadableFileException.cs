namespace Engine.Platform;

/// <summary>A file of the preferences is there and cannot be opened. What it holds may be whole.</summary>
public sealed class UnreadableFileException(string path, Exception inner) : IOException($"{path} cannot be opened: {inner.Message}", inner)
{
    public string FileName => path;
}
