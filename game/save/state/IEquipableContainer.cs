namespace Orvane.Core.Storage;

/// <summary>A fixed row of slots for the items of a container.</summary>
public interface IEquipableContainer
{
    IItemsContainer ItemsContainer { get; }
    Type ItemType { get; }
    bool HasEmptySlot { get; }

    /// <summary>Slots that hold nothing, or the key of an item that there no longer is.</summary>
    IEnumerable<int> EmptySlotsIndices { get; }

    IEnumerable<int> FilledSlotsIndices { get; }
    bool AnyEquipped { get; }
    int SlotsCount { get; }

    /// <summary>The first slot.</summary>
    IObservableProperty<string> Slot { get; }

    /// <summary>The keys in all slots.</summary>
    IEnumerable<IObservableProperty<string>> Slots { get; }

    bool IsEquipped(string key);

    IObservableProperty<string> GetSlotAt(int slotIndex);
}
