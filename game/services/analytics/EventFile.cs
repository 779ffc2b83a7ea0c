using System.Text.Json;

/// <summary>A file in the data folder with one JSON object per line and event. Only the player reads it.</summary>
public sealed class EventFile(IFolder folder, Clock clock, Log log)
{
    private const string Name = "events.jsonl", OlderName = "events.old.jsonl";

    /// <summary>Bytes. A file that reaches this size replaces the older one.</summary>
    private const int MaxSize = 1 << 20;

    /// <summary>If false, events are dropped.</summary>
    public bool IsEnabled { get; set; } = true;

    public void Write(string name, EventParameter[] parameters)
    {
        if (!IsEnabled)
            return;
        try
        {
            var line = new { time = clock.UtcDate, name, parameters = parameters.ToDictionary(parameter => parameter.Name, parameter => parameter.Value) };
            if (folder.Append(Name, $"{JsonSerializer.Serialize(line)}\n") >= MaxSize)
                folder.Move(Name, OlderName);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            log.Warning($"{Name} cannot be written: {exception.Message}");
        }
    }
}
