namespace Orvane.Duskmere.Storages;

/// <summary>Keeps the texts in the one entry of the preferences that is the player's save.</summary>
public sealed class LegacyDictionaryStorageAdapter : IDictionaryStorage
{
    public void SetString(string key, string value) => LocalStorage.SetString(key, value);

    public string GetString(string key) => LocalStorage.GetString(key);

    public bool HasKey(string key) => LocalStorage.HasKey(key);

    public void Save() => LocalStorage.ForceSave();
}
