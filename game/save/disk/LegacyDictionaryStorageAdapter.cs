namespace Orvane.Duskmere.Storages;

/// <summary>Stores texts in the player's save, which is a single entry of the preferences.</summary>
public sealed class LegacyDictionaryStorageAdapter : IDictionaryStorage
{
    public void SetString(string key, string value) => LocalStorage.SetString(key, value);

    public string GetString(string key) => LocalStorage.GetString(key);

    public bool HasKey(string key) => LocalStorage.HasKey(key);

    public void Save() => LocalStorage.ForceSave();
}
