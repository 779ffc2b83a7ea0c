/// <param name="Name">Unique within the event.</param>
/// <param name="Value">A string, long or double.</param>
public readonly record struct EventParameter(string Name, object Value);
