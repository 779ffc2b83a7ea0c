namespace Orvane.Core.Storage;

/// <summary>Fixed number of slots for the items of a container.</summary>
public interface IEquipableContainer
{
    IItemsContainer ItemsContainer { get; }
    Type ItemType { get; }
    bool HasEmptySlot { get; }

    /// <summary>Indices of slots that are empty or contain the key of an unknown item.</summary>
    IEnumerable<int> EmptySlotsIndices { get; }

    IEnumerable<int> FilledSlotsIndices { get; }
    bool AnyEquipped { get; }
    int SlotsCount { get; }

    /// <summary>First slot.</summary>
    IObservableProperty<string> Slot { get; }

    /// <summary>All slots, each with the key of its item.</summary>
    IEnumerable<IObservableProperty<string>> Slots { get; }

    bool IsEquipped(string key);

    IObservableProperty<string> GetSlotAt(int slotIndex);
}
