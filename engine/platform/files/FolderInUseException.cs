namespace Engine.Platform;

public sealed class FolderInUseException(string path) : Exception($"Another program holds the folder {path}.");
