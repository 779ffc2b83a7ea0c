namespace Tests.Skills;

public sealed class ExtensionSlotTests
{
    private static ShopBaseExtension[] Items => ProgressManager.Instance.PrefabsProvider.BaseExtensions;

    private static ShopBaseExtension Item(string name) => Items.Single(item => item.ItemName == name);

    [Fact]
    public void An_extension_works_in_the_battle_until_the_main_building_falls()
    {
        float healthWithout = 0;
        using (new Battle.RunningBattle())
            healthWithout = MainBuilding.Instance!.MaxHealth;

        using var battle = new Battle.RunningBattle(() =>
        {
            Item("Armour Belt").SetValue("CommandCenterAdditionalHp", 1000, 1000);
            Item("Coolant Loop").SetValue("AdditionalSkillCooldown", -4, -2);
            Loadout.Equip(Item("Armour Belt"), level: 3, slot: 1);
            Loadout.Equip(Item("Coolant Loop"), level: 6, slot: 2);
        });
        MainBuilding building = MainBuilding.Instance!;
        Assert.Equal(healthWithout + 4000, building.MaxHealth);
        Assert.Equal(building.MaxHealth, building.CurrentHealth);
        Assert.Equal(0.84f, AbilityManager.SkillCooldownScaler.Multiplier, 0.001f);
        Assert.Equal([true, false, false], BaseExtensionSlot.Instances.Select(slot => slot.IsEmpty));
        Assert.Equal([false, true, true], BaseExtensionSlot.Instances.Select(slot => slot.CableFx.IsActive));

        building.Kill();
        battle.Game.Run(0.09f);
        Assert.Equal(2, BaseExtension.Instances.Count);
        battle.Game.Run(0.45f);
        Assert.Empty(BaseExtension.Instances);
        Assert.Equal(1, AbilityManager.SkillCooldownScaler.Multiplier);
    }

    [Fact]
    public void Slots_outside_the_battle_follow_the_save_and_change_no_stat()
    {
        using var field = new Battle.Field();
        BaseExtensionSlot[] slots = [.. Enumerable.Range(0, 2).Select(_ => ExtensionSlots.Slot.Instantiate().Get<BaseExtensionSlot>()!)];
        for (int i = 0; i < slots.Length; i++)
            slots[i].Initialize(i);
        List<bool> changes = [];
        slots[1].EmptyChanged += changes.Add;

        Loadout.Equip(Item("Coolant Loop"), level: 5, slot: 1);
        field.Game.RunFrames(2);
        Assert.Equal(("Coolant Loop", false, true), (slots[1].Data?.ItemName, slots[1].IsEmpty, slots[0].IsEmpty));
        Assert.Equal([true, false], changes);
        Assert.Equal(1, AbilityManager.SkillCooldownScaler.Multiplier);

        Item("Coolant Loop").TryEquipReplace(0);
        field.Game.RunFrames(2);
        Assert.Equal((false, true), (slots[0].IsEmpty, slots[1].IsEmpty));
        Assert.Single(BaseExtension.Instances);
    }

    [Fact]
    public void A_preview_hides_the_extension_but_does_not_empty_the_slot()
    {
        using var field = new Battle.Field();
        Loadout.Equip(Item("Mana Cell"), level: 1, slot: 0);
        BaseExtensionSlot slot = ExtensionSlots.Slot.Instantiate().Get<BaseExtensionSlot>()!;
        slot.Initialize(0);
        slot.Preview(Item("Armour Belt").ShopData.PrefabsReferences[0]);
        Assert.Equal((false, true, false), (slot.ContentHolder.IsActive, slot.PreviewHolder.IsActive, slot.IsEmpty));
        slot.ClearPreview();
        Assert.Equal((true, false, false), (slot.ContentHolder.IsActive, slot.PreviewHolder.IsActive, slot.IsEmpty));
    }
}
