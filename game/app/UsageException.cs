/// <summary>Thrown for an unknown command or option. The message lists the known ones.</summary>
public sealed class UsageException(string message) : Exception(message);
