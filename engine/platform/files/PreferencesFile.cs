using System.Buffers;
using System.Globalization;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Engine.Platform;

/// <summary>One complete state of the preferences. The highest number is the latest.</summary>
public sealed record PreferencesFile(long Number, DateTime SavedAt, OrderedDictionary<string, string> Entries)
{
    private static readonly JsonWriterOptions s_options = new() { Indented = true, Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    /// <summary>Returns null if the text is incomplete.</summary>
    public static PreferencesFile? Parse(string? text)
    {
        if (string.IsNullOrEmpty(text))
            return null;
        try
        {
            using var document = JsonDocument.Parse(text);
            JsonElement root = document.RootElement;
            var entries = new OrderedDictionary<string, string>();
            foreach (JsonProperty entry in root.GetProperty("entries").EnumerateObject())
                entries[entry.Name] = entry.Value.GetString() ?? "";
            return new PreferencesFile(root.GetProperty("number").GetInt64(),
                DateTime.Parse(root.GetProperty("saved").GetString() ?? "", CultureInfo.InvariantCulture), entries);
        }
        catch (Exception exception) when (exception is JsonException or KeyNotFoundException or InvalidOperationException or FormatException)
        {
            return null;
        }
    }

    public override string ToString()
    {
        var buffer = new ArrayBufferWriter<byte>();
        using (var writer = new Utf8JsonWriter(buffer, s_options))
        {
            writer.WriteStartObject();
            writer.WriteNumber("number", Number);
            writer.WriteString("saved", SavedAt.ToString("s", CultureInfo.InvariantCulture));
            writer.WriteStartObject("entries");
            foreach ((string name, string value) in Entries)
                writer.WriteString(name, value);
            writer.WriteEndObject();
            writer.WriteEndObject();
        }
        return Encoding.UTF8.GetString(buffer.WrittenSpan);
    }
}
