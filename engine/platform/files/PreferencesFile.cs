using System.Buffers;
using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Engine.Platform;

/// <summary>One complete state of the preferences. The highest number is the latest.</summary>
/// <remarks>The file contains a hash of everything else. Whoever edits a file by hand has to delete that line: files without a hash are valid.</remarks>
public sealed record PreferencesFile(long Number, DateTime SavedAt, OrderedDictionary<string, string> Entries)
{
    private const string HashName = "hash";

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
            var file = new PreferencesFile(root.GetProperty("number").GetInt64(),
                DateTime.Parse(root.GetProperty("saved").GetString() ?? "", CultureInfo.InvariantCulture), entries);
            return root.TryGetProperty(HashName, out JsonElement hash) && hash.GetString() != file.Hash() ? null : file;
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
            writer.WriteString(HashName, Hash());
            writer.WriteEndObject();
        }
        return Encoding.UTF8.GetString(buffer.WrittenSpan);
    }

    /// <summary>Detects changed bits, which can leave a valid text with wrong values.</summary>
    internal string Hash()
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        Add(string.Create(CultureInfo.InvariantCulture, $"{Number} {SavedAt:s}"));
        foreach ((string name, string value) in Entries)
        {
            Add(name);
            Add(value);
        }
        return Convert.ToHexString(hash.GetHashAndReset().AsSpan(0, 8));

        void Add(string text)
        {
            hash.AppendData(Encoding.UTF8.GetBytes(text));
            hash.AppendData([0]);           // separates the texts
        }
    }
}
