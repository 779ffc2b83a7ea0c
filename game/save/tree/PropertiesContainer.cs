namespace Orvane.Core.Inventory.ObservablePropertiesTree;

/// <summary>Node with children. Most children are created in the constructor, and none is ever removed.</summary>
public class PropertiesContainer(string key, string debugKey) : TreeElement(key, debugKey), IContainer
{
    private readonly OrderedDictionary<string, ITreeElement> _properties = [];

    /// <summary>Raised when a direct child has been added.</summary>
    public event Action<PropertiesContainer, ITreeElement>? PropertyAdded;

    public virtual IReadOnlyDictionary<string, ITreeElement> Properties => _properties;

    protected virtual T Add<T>(T element) where T : ITreeElement
    {
        element.AddedTo(this);
        _properties.Add(element.Key, element);
        PropertyAdded?.Invoke(this, element);
        return element;
    }

    protected virtual T GetProperty<T>(string key) where T : ITreeElement => (T)(Find(key) ?? throw new KeyNotFoundException($"{Path} has no child \"{key}\"."));

    protected virtual T? GetPropertyOrDefault<T>(string? key) where T : class, ITreeElement => key is null ? null : (T?)Find(key);

    /// <summary>Code always uses the short keys, even while <see cref="TreeElement.UseDebugKeys"/> is true.</summary>
    private ITreeElement? Find(string key) => _properties.GetValueOrDefault(key) ?? (UseDebugKeys ? FindByShortKey(key) : null);

    private ITreeElement? FindByShortKey(string key) => _properties.Values.FirstOrDefault(child => child is TreeElement element && element.HasKey(key));
}
