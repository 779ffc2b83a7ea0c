/// <summary>Tab with troops and their slots.</summary>
public sealed class BarracksTroopsShopUI : ShopItemsPanelBase_WithSlots<ShopTroops, Troop>
{
    protected override InfoPanelSettings InfoSettings => new("Units", CanDeequip: true);

    protected override IEquipableContainer<Troop> Slots => Inventory.Troops.Slots;

    protected override void SetLockedLabel(Label lockedLabel, ShopTroops item) =>
        lockedLabel.Text = $"Requires Barracks level {item.ShopData.RequiredItemLevel} to unlock";
}
