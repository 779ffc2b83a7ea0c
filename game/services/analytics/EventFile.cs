using System.Text;
using System.Text.Json;

/// <summary>File in the data folder with one JSON object per event. It is never sent.</summary>
public sealed class EventFile(IFolder folder, Clock clock, Log log)
{
    private const string Name = "events.jsonl", OlderName = "events.old.jsonl";

    /// <summary>Size in bytes at which the file is renamed and a new one is started.</summary>
    private const int MaxSize = 1 << 20;

    /// <summary>False: events are ignored.</summary>
    public bool IsEnabled { get; set; } = true;

    public void Write(string name, EventParameter[] parameters)
    {
        if (!IsEnabled)
            return;
        try
        {
            if (folder.Append(Name, $"{Describe(name, parameters)}\n") >= MaxSize)
                folder.Move(Name, OlderName);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            log.Warning($"{Name} cannot be written: {exception.Message}");
        }
    }

    /// <remarks>Does not use <see cref="JsonSerializer"/>, whose first call takes 20 ms, in the frame in which the first enemies appear.</remarks>
    private string Describe(string name, EventParameter[] parameters)
    {
        using var line = new MemoryStream();
        using (var json = new Utf8JsonWriter(line))
        {
            json.WriteStartObject();
            json.WriteString("time", clock.UtcDate);
            json.WriteString("name", name);
            json.WriteStartObject("parameters");
            foreach ((string key, object value) in parameters)
            {
                if (value is string text)
                    json.WriteString(key, text);
                else if (value is long number)
                    json.WriteNumber(key, number);
                else
                    json.WriteNumber(key, (double)value);
            }
            json.WriteEndObject();
            json.WriteEndObject();
        }
        return Encoding.UTF8.GetString(line.GetBuffer(), 0, (int)line.Length);
    }
}
