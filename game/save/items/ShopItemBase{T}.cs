/// <summary>Item with an entry of type <typeparamref name="T"/> in the save tree, and with slots.</summary>
public abstract class ShopItemBase<T> : ShopItem where T : BaseItem
{
    protected abstract EquipableItemsContainer<T> InventoryItemsContainer { get; }

    /// <summary>
    /// Looked up by Id at each access, so Id must be set before level, ownership or slots are read.
    /// </summary>
    protected override T Record => InventoryItemsContainer[Id];

    private IEquipableContainer<T> Slots => InventoryItemsContainer.Slots;

    /// <summary>
    /// The first slot whose stored text equals the record's key, or null when the item is in no
    /// slot.
    /// </summary>
    private IObservableProperty<string>? OwnSlot => Slots.Slots.FirstOrDefault(slot => slot.Value == Record.Key);

    public override bool IsEquipped(int? slotIndex = null) =>
        slotIndex is { } index ? Slots.GetEquippedItem(index) == Record : Slots.IsEquipped(Record);

    public override bool HasEmptySlot(int? slotIndex = null) =>
        slotIndex is { } index ? Slots.GetEquippedItem(index) is null : Slots.HasEmptySlot;

    public override bool TryEquipReplace(int? slotIndex = null)
    {
        // Empties the item's previous slot first, so that a move does not leave it in two slots.
        OwnSlot?.RestoreToDefaultValue();
        // Without an empty slot, FirstOrDefault yields 0, so the item in slot 0 is replaced.
        Slots.SetEquippedItem(slotIndex ?? Slots.EmptySlotsIndices.FirstOrDefault(), Record);
        return true;
    }

    public override bool TryDeequip()
    {
        // Kept in a local because a second search after the reset would no longer match the key,
        // and the result would be wrong.
        IObservableProperty<string>? slot = OwnSlot;
        slot?.RestoreToDefaultValue();
        return slot is not null;
    }

    public override string GetDescrition(int currentLevel) => GetDescritionInternal(currentLevel);

    protected abstract string GetDescritionInternal(int level);
}
