using System.Text.Json;

/// <summary>Values that configure the game. The preferences keep them for starts that cannot fetch new ones.</summary>
public sealed class RemoteConfig(Preferences preferences)
{
    private const string Key = "RemoteConfig";

    private IReadOnlyDictionary<string, string> _values = Load(preferences.GetString(Key));

    /// <summary>Replaces all values.</summary>
    public void Activate(IReadOnlyDictionary<string, string> values)
    {
        _values = values;
        preferences.SetString(Key, JsonSerializer.Serialize(values));
    }

    /// <summary>Returns null if the key is not configured.</summary>
    public string? Find(string key) => _values.GetValueOrDefault(key);

    private static Dictionary<string, string> Load(string text)
    {
        try
        {
            return text.Length > 0 ? JsonSerializer.Deserialize<Dictionary<string, string>>(text) ?? [] : [];
        }
        catch (JsonException)
        {
            return [];
        }
    }
}
