namespace Orvane.Core.Inventory.ObservablePropertiesTree;

/// <summary>A container whose children are items of one kind, each under its id.</summary>
public abstract class ItemsContainer(string key, string debugKey) : ObservablePropertiesContainer(key, debugKey), IItemsContainer
{
    public abstract Type ItemsType { get; }

    public virtual IEnumerable<ITreeElement> Items => Properties.Values;

    public virtual ITreeElement this[string key] => Properties[key];

    public ITreeElement? GetItemOrDefault(string key) => Properties.ContainsKey(key) ? this[key] : null;
}
