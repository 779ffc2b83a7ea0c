/*
 * Creates one child per id and returns it by key; lookups by int go through the string versions,
 * so 7 becomes "7".
 */
using System.Globalization;

namespace Orvane.Core.Inventory.ObservablePropertiesTree;

public class ItemsContainer<T> : ItemsContainer where T : class, ITreeElement
{
    /// <summary>
    /// Runs before the constructor body of a subclass, so children added there, such as slots, come
    /// after the items.
    /// </summary>
    public ItemsContainer(string key, string debugKey, Func<string, T> itemCreator, string[] itemsKeys) : base(key, debugKey)
    {
        foreach (string itemKey in itemsKeys)
            Add(itemCreator(itemKey));
    }

    public override Type ItemsType => typeof(T);

    /// <summary>All items. Other children, such as slots, are left out.</summary>
    public new IEnumerable<T> Items => this.ShallowQuery<T>();

    public new virtual T this[string key] => GetProperty<T>(key);

    public T this[int id] => this[id.ToString(CultureInfo.InvariantCulture)];

    /// <summary>
    /// Asks for the key first, because the indexers of Planet and Planets would create a missing
    /// item instead of giving null.
    /// </summary>
    public new virtual T? GetItemOrDefault(string key) => Properties.ContainsKey(key) ? this[key] : null;

    public T? GetItemOrDefault(int id) => GetItemOrDefault(id.ToString(CultureInfo.InvariantCulture));
}
