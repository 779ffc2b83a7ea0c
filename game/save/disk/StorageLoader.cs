namespace Orvane.Duskmere.Storages;

/// <summary>Loads the save into the tree at the start, and each time the save is replaced.</summary>
public sealed class StorageLoader
{
    private readonly IStorage _storage;

    /// <param name="storage">Storage that loads the tree.</param>
    /// <param name="loader">Not used. As a parameter, it ensures that the loading screen is created first.</param>
    public StorageLoader(IStorage storage, ISceneLoader? loader)
    {
        _ = loader;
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
