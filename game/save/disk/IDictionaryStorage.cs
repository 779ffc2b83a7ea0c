namespace Orvane.Core.Storage;

/// <summary>Stores texts by keys.</summary>
public interface IDictionaryStorage
{
    void SetString(string key, string value);

    /// <summary>Returns an empty text for an unknown key.</summary>
    string GetString(string key);

    bool HasKey(string key);

    /// <summary>Writes everything to the disk.</summary>
    void Save();
}
