namespace Engine.Platform;

public sealed class DiskFullException(string path, Exception? inner = null) : IOException($"There is no room left for {path}.", inner);
