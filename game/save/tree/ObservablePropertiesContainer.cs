namespace Orvane.Core.Inventory.ObservablePropertiesTree;

/// <summary>Container whose children are mostly single values.</summary>
public class ObservablePropertiesContainer(string key, string debugKey) : PropertiesContainer(key, debugKey)
{
    protected IObservableProperty Add<T>(string key, string debugKey, T defaultValue = default!) =>
        Add(new ObservablePropertyNotNull<T>(key, debugKey, defaultValue));

    /// <summary>Returns the child with this key. Null if its values have another type.</summary>
    protected IObservableProperty<T> Get<T>(string key) => (GetProperty<ITreeElement>(key) as IObservableProperty<T>)!;
}
