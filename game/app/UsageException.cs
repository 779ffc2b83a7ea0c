/// <summary>The program was asked for something that it does not know. The message lists what it knows.</summary>
public sealed class UsageException(string message) : Exception(message);
