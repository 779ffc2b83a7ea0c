namespace Orvane.Core.Storage;

/// <summary>Stores each property of a tree as a text, with its path as the key. Writes every change immediately.</summary>
public sealed class DictionaryStorage : IStorage
{
    private readonly IContainer _inventory;
    private readonly ISerializer _serializer;
    private readonly IDictionaryStorage _dictionaryStorage;
    private bool _isLoading;

    public DictionaryStorage(IContainer inventory, ISerializer serializer, IDictionaryStorage dictionaryStorage, bool autoSave)
    {
        (_inventory, _serializer, _dictionaryStorage) = (inventory, serializer, dictionaryStorage);
        if (!autoSave)
            return;
        foreach (IObservableProperty property in StoredBelow(_inventory))
            Watch(property);
        foreach (PropertiesContainer container in WatchedBelow(_inventory))
            container.PropertyAdded += LoadAddedNode;
    }

    public Task Clear(CancellationToken cancellationToken = default) => Run(() =>
    {
        foreach (IObservableProperty property in StoredBelow(_inventory))
            property.RestoreToDefaultValue();
    });

    public Task SaveChanges(CancellationToken cancellationToken = default) => SaveAll(cancellationToken);

    public Task SaveAll(CancellationToken cancellationToken = default) => Run(() =>
    {
        foreach (IObservableProperty property in StoredBelow(_inventory))
            SaveValue(property, property.Path);
        _dictionaryStorage.Save();
    });

    public Task LoadAll(CancellationToken cancellationToken = default) => Run(() =>
    {
        _isLoading = true;
        try
        {
            foreach (IObservableProperty property in StoredBelow(_inventory))
                LoadValue(property);
        }
        finally
        {
            _isLoading = false;
        }
    });

    private static IEnumerable<IObservableProperty> StoredBelow(IContainer container) =>
        container.Query<IObservableProperty>().Where(property => !property.HasSkipStorageTag());

    private static IEnumerable<PropertiesContainer> WatchedBelow(IContainer container) =>
        container.Query<PropertiesContainer>().Where(inner => !inner.HasSkipStorageForAllContainerHag());

    private static Task Run(Action action)
    {
        try
        {
            action();
            return Task.CompletedTask;
        }
        catch (Exception exception)
        {
            return Task.FromException(exception);
        }
    }

    private void Watch(IObservableProperty property)
    {
        string path = property.Path;        // stored here, because creating the path is the most expensive part of a change
        property.ValueChanged += _ =>
        {
            if (!_isLoading)
                SaveValue(property, path);
        };
    }

    private void SaveValue(IObservableProperty property, string path) => _dictionaryStorage.SetString(path, _serializer.Serialize(property.Value));

    /// <summary>Loads one value. An unreadable text is logged and stays in the storage until the value changes.</summary>
    private void LoadValue(IObservableProperty property)
    {
        string path = property.Path;
        if (!_dictionaryStorage.HasKey(path))
        {
            SaveValue(property, path);
            return;
        }
        string text = _dictionaryStorage.GetString(path);
        try
        {
            property.SetValueWithoutNotify(_serializer.Deserialize(property.ValueType, text));
        }
        catch (Exception exception)
        {
            Game.Current.Log.Warning($"The saved value of {path} cannot be read (\"{text}\"): {exception.Message}");
        }
    }

    /// <summary>Loads the values of a node that is added later, such as a planet.</summary>
    private void LoadAddedNode(PropertiesContainer container, ITreeElement element)
    {
        if (_isLoading)
            return;
        if (element is IObservableProperty property && !property.HasSkipStorageTag())
            Join(property);
        if (element is not IContainer added || added.HasSkipStorageForAllContainerHag())
            return;
        if (added is PropertiesContainer watched)
            watched.PropertyAdded += LoadAddedNode;
        foreach (PropertiesContainer inner in WatchedBelow(added))
            inner.PropertyAdded += LoadAddedNode;
        foreach (IObservableProperty below in StoredBelow(added))
            Join(below);
    }

    private void Join(IObservableProperty property)
    {
        Watch(property);
        LoadValue(property);
    }
}
