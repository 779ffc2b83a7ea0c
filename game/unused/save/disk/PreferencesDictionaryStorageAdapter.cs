namespace Orvane.Core.Storage;

/// <summary>Stores each text as a separate entry of the preferences.</summary>
public sealed class PreferencesDictionaryStorageAdapter(Preferences preferences) : IDictionaryStorage
{
    public void SetString(string key, string value) => preferences.SetString(key, value);

    public string GetString(string key) => preferences.GetString(key);

    public bool HasKey(string key) => preferences.Has(key);

    public void Save() => preferences.Flush();
}
