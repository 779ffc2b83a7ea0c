namespace Orvane.Core.Storage;

/// <summary>Texts under keys, without any order of rank.</summary>
public interface IDictionaryStorage
{
    void SetString(string key, string value);

    /// <summary>Empty when there is none.</summary>
    string GetString(string key);

    bool HasKey(string key);

    /// <summary>Brings everything to the disk.</summary>
    void Save();
}
