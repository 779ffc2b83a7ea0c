namespace Orvane.Duskmere.Storages;

/// <summary>Fills the tree from the save: now, and whenever the save is replaced.</summary>
public sealed class StorageLoader
{
    private readonly IStorage _storage;

    /// <param name="storage">What it fills.</param>
    /// <param name="loader">Only asked for, so that it and its screen come into being first.</param>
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
