/*
 * Adds equip slots to a container of items. The base constructor creates the items first, then the
 * slots join them as one more child under S, so no item may have that id. The slots receive this
 * container and look up their items in it.
 */
namespace Orvane.Duskmere.Storages;

/// <summary>The player's items of one kind, with their slots.</summary>
public abstract class EquipableItemsContainer<T> : ItemsContainer<T> where T : class, ITreeElement
{
    protected EquipableItemsContainer(string key, string debugKey, int slotsCount, Func<string, T> itemCreator, string[] itemsKeys)
        : base(key, debugKey, itemCreator, itemsKeys) =>
        Add(new EquipableContainer<T>("S", nameof(Slots), slotsCount, this));

    public IEquipableContainer<T> Slots => GetProperty<EquipableContainer<T>>("S");
}
