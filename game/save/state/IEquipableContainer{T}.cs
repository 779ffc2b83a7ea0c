namespace Orvane.Core.Storage;

public interface IEquipableContainer<T> : IEquipableContainer where T : class, ITreeElement
{
    new ItemsContainer<T> ItemsContainer { get; }

    /// <summary>What stands in the first slot.</summary>
    T? EquippedItem { get; set; }

    bool IsEquipped(T? value);

    T? GetEquippedItem(int slotIndex);

    /// <summary>Nothing empties the slot.</summary>
    void SetEquippedItem(int slotIndex, T? value);
}
