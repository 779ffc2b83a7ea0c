namespace Orvane.Core.Inventory.ObservablePropertiesTree;

/// <summary>Container for items of one kind, with their ids as keys.</summary>
public abstract class ItemsContainer(string key, string debugKey) : ObservablePropertiesContainer(key, debugKey), IItemsContainer
{
    public abstract Type ItemsType { get; }

    public virtual IEnumerable<ITreeElement> Items => Properties.Values;

    public virtual ITreeElement this[string key] => Properties[key];

    public ITreeElement? GetItemOrDefault(string key) => Properties.ContainsKey(key) ? this[key] : null;
}
