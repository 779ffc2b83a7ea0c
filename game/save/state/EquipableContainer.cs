/*
 * Keeps a fixed row of slots that refer to the items of another container by key. Each slot is a
 * child EquippedItem whose key is its index, and the items stay in ItemsContainer, so equipping
 * moves nothing. Reads go from the index to the slot, then to the stored key and the item that has
 * it; writes store only the key.
 */
using System.Globalization;

namespace Orvane.Core.Storage;

public sealed class EquipableContainer<T> : PropertiesContainer, IEquipableContainer<T> where T : class, ITreeElement
{
    public EquipableContainer(string key, string debugKey, int equipSlotsCount, ItemsContainer<T> itemsContainer) : base(key, debugKey)
    {
        ItemsContainer = itemsContainer;
        SlotsCount = equipSlotsCount;
        // Keys run from 0 to equipSlotsCount - 1: three slots get "0", "1" and "2", the keys that
        // GetSlotAt later builds from an index.
        for (int i = 0; i < equipSlotsCount; i++)
            Add(new EquippedItem(KeyOf(i), $"Equip[{i}]"));
    }

    public ItemsContainer<T> ItemsContainer { get; }
    IItemsContainer IEquipableContainer.ItemsContainer => ItemsContainer;

    public int SlotsCount { get; }
    public Type ItemType => typeof(T);
    public IObservableProperty<string> Slot => GetSlotAt(0);
    public IEnumerable<IObservableProperty<string>> Slots => Enumerable.Range(0, SlotsCount).Select(GetSlotAt);
    /// <summary>
    /// Evaluated anew on each enumeration, so a slot that is filled during a loop changes what the
    /// rest of the loop yields.
    /// </summary>
    public IEnumerable<int> EmptySlotsIndices => Enumerable.Range(0, SlotsCount).Where(i => GetEquippedItem(i) is null);
    public IEnumerable<int> FilledSlotsIndices => Enumerable.Range(0, SlotsCount).Where(i => GetEquippedItem(i) is not null);
    public bool HasEmptySlot => EmptySlotsIndices.Any();
    public bool AnyEquipped => FilledSlotsIndices.Any();

    public T? EquippedItem
    {
        get => GetEquippedItem(0);
        set => SetEquippedItem(0, value);
    }

    public IObservableProperty<string> GetSlotAt(int slotIndex) => GetProperty<EquippedItem>(KeyOf(slotIndex)).ItemId;

    public T? GetEquippedItem(int slotIndex)
    {
        string key = GetSlotAt(slotIndex).Value;
        // A linear search. It gives null if no item has the stored key, and that is how a slot
        // counts as empty.
        return ItemsContainer.Items.FirstOrDefault(item => item.Key == key);
    }

    public void SetEquippedItem(int slotIndex, T? value) => GetSlotAt(slotIndex).Value = value?.Key;

    /// <remarks>Called often by labels, so it must not allocate.</remarks>
    public bool IsEquipped(string key)
    {
        for (int i = 0; i < SlotsCount; i++)
        {
            if (GetSlotAt(i).Value == key)
                return true;
        }
        return false;
    }

    public bool IsEquipped(T? value) => value is not null && IsEquipped(value.Key);

    private static string KeyOf(int slotIndex) => slotIndex.ToString(CultureInfo.InvariantCulture);
}
