namespace Engine.Platform;

public sealed class DiskFullException(string path, Exception? inner = null) : IOException($"The disk is full: {path}", inner);
