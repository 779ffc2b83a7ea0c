namespace Tests;

public class SlotTests
{
    [Fact]
    public void Slots_hold_items_of_their_container()
    {
        var weapons = new WeaponContainer("W", "Weapons", ["3", "7"]);
        IEquipableContainer<Weapon> slots = weapons.Slots;
        Assert.Equal((5, true, false), (slots.SlotsCount, slots.HasEmptySlot, slots.AnyEquipped));

        slots.SetEquippedItem(2, weapons[7]);
        Assert.Equal([2], slots.FilledSlotsIndices);
        Assert.Equal([0, 1, 3, 4], slots.EmptySlotsIndices);
        Assert.True(slots.IsEquipped(weapons[7]));

        slots.SetEquippedItem(2, null);
        Assert.Equal("", slots.GetSlotAt(2).Value);

        // Id of an item that no longer exists.
        slots.Slot.Value = "99";
        Assert.Equal((true, false), (slots.IsEquipped("99"), slots.AnyEquipped));
        Assert.Throws<KeyNotFoundException>(() => slots.GetSlotAt(5));
    }
}
