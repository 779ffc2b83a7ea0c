namespace Engine.Platform;

public sealed class FolderInUseException(string path) : IOException($"Another program holds the folder {path}.");
