namespace Orvane.Core.Inventory.ObservablePropertiesTree;

/// <summary>A container whose children are mostly plain values.</summary>
public class ObservablePropertiesContainer(string key, string debugKey) : PropertiesContainer(key, debugKey)
{
    protected IObservableProperty Add<T>(string key, string debugKey, T defaultValue = default!) =>
        Add(new ObservablePropertyNotNull<T>(key, debugKey, defaultValue));

    /// <summary>Returns null if the child holds values of another type.</summary>
    protected IObservableProperty<T> Get<T>(string key) => (GetProperty<ITreeElement>(key) as IObservableProperty<T>)!;
}
