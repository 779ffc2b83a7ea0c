using System.Text.Json;

/// <summary>Configuration values, cached in the preferences for starts at which they cannot be fetched.</summary>
public sealed class RemoteConfig(Preferences preferences)
{
    private const string Key = "RemoteConfig";

    private IReadOnlyDictionary<string, string> _values = Load(preferences.GetString(Key));

    /// <summary>Replaces all values and saves them.</summary>
    public void Activate(IReadOnlyDictionary<string, string> values)
    {
        _values = values;
        preferences.SetString(Key, JsonSerializer.Serialize(values));
    }

    /// <summary>Returns null for an unknown key.</summary>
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
