namespace Orvane.Duskmere.Storages;

/// <summary>Fills the tree from the save: now, and whenever the save is replaced.</summary>
public sealed class StorageLoader
{
    private readonly IStorage _storage;

    public StorageLoader(IStorage storage)
    {
        _storage = storage;
        LocalStorage.Loaded += Load;
        Load();
    }

    private void Load()
    {
        if (_storage.LoadAll().Exception is { } exception)
            Game.Current.Log.Error("Loading the save", exception);
    }
}
