using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

/// <summary>Text format of a whole save: key&amp;value|key&amp;value, in the property "s" of a JSON object.</summary>
internal static class SaveText
{
    /// <summary>Returns whether a text can be a key or value. The separators cannot be escaped.</summary>
    public static bool CanHold(string text) => text.AsSpan().IndexOfAny('&', '|') < 0;

    public static string Write(OrderedDictionary<string, string> values)
    {
        var pairs = new StringBuilder();
        foreach ((string key, string value) in values)
            pairs.Append(pairs.Length == 0 ? "" : "|").Append(key).Append('&').Append(value);
        return $"{{\"s\":\"{JsonEncodedText.Encode(pairs.ToString(), JavaScriptEncoder.UnsafeRelaxedJsonEscaping)}\"}}";
    }

    /// <summary>Returns null if the text is not a save. Single invalid pairs are skipped.</summary>
    public static OrderedDictionary<string, string>? Read(string text, Log log)
    {
        string pairs;
        try
        {
            using var document = JsonDocument.Parse(text);
            pairs = document.RootElement.GetProperty("s").GetString() ?? "";
        }
        catch (Exception exception) when (exception is JsonException or KeyNotFoundException or InvalidOperationException)
        {
            return null;
        }

        var values = new OrderedDictionary<string, string>();
        if (pairs.Length == 0)
            return values;
        foreach (string pair in pairs.Split('|'))
        {
            int end = pair.IndexOf('&');
            if (end < 0 || values.ContainsKey(pair[..end]))
                log.Warning($"The save contains a pair that is invalid or repeated: \"{pair}\".");
            if (end >= 0)
                values[pair[..end]] = pair[(end + 1)..];
        }
        return values;
    }
}
