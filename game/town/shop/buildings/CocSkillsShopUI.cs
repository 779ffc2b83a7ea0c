/// <summary>Tab with the skills and their slots.</summary>
public sealed class CocSkillsShopUI : ShopItemsPanelBase_WithSlots<ShopSkill, Orvane.Duskmere.Storages.Skill>
{
    protected override InfoPanelSettings InfoSettings => new("Skills", CanDeequip: true);

    protected override IEquipableContainer<Orvane.Duskmere.Storages.Skill> Slots => Inventory.Skills.Slots;

    protected override void SetLockedLabel(Label lockedLabel, ShopSkill item) =>
        lockedLabel.Text = $"Requires Tactical Station level {item.ShopData.RequiredItemLevel} to unlock";
}
