using System.Text.Json;

/// <summary>File in the data folder with one JSON object a line for each event. Nothing reads it but the player.</summary>
public sealed class EventFile(IFolder folder, Clock clock, Log log)
{
    private const string Name = "events.jsonl", OlderName = "events.old.jsonl";

    /// <summary>In bytes. A file that reaches it takes the place of the older one.</summary>
    private const int MaxSize = 1 << 20;

    /// <summary>False: events are dropped.</summary>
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
