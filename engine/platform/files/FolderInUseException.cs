namespace Engine.Platform;

public sealed class FolderInUseException(string path) : IOException($"Another program uses the folder {path}.");
