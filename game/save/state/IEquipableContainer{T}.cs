namespace Orvane.Core.Storage;

public interface IEquipableContainer<T> : IEquipableContainer where T : class, ITreeElement
{
    new ItemsContainer<T> ItemsContainer { get; }

    /// <summary>Item in the first slot, or null.</summary>
    T? EquippedItem { get; set; }

    bool IsEquipped(T? value);

    T? GetEquippedItem(int slotIndex);

    /// <summary>Puts an item into a slot. Null empties the slot.</summary>
    void SetEquippedItem(int slotIndex, T? value);
}
