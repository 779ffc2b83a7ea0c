namespace Tests.Town;

public class ShopPageTests
{
    private static SlotsPanel Strip => Find<SlotsPanel>().Single();

    private static ShopItemInfoUI Info => Find<ShopItemInfoUI>().Single();

    /// <summary>Names of the equipped items.</summary>
    private static string Equipped => string.Join(", ", Strip._slots.Select(slot => slot.Data?.ItemName ?? "-"));

    [Fact]
    public void A_page_keeps_its_tab_until_the_player_closes_it()
    {
        using var town = OpenPage<ShopCOC>(level: 3);
        Assert.Equal("Skills", OpenTab());
        town.Click(Find<Toggle>()[0]);
        Assert.Equal("Tactical Station", OpenTab());
        RunningTown.Panels._ui.SetActive(false);
        RunningTown.Panels._ui.SetActive(true);
        Assert.Equal("Tactical Station", OpenTab());

        town.Tap(Key.Escape);
        Assert.True(RunningTown.Panels.toBaseButton.IsActive);
        town.Click(RunningTown.Menu.buildingSlots[0]);
        Assert.Equal("Skills", OpenTab());
        Choose(town, "Repair");
        Back(town);
        Assert.Equal(16, Find<MainGunListItemPresenter>().Count);
        Back(town);
        Assert.True(RunningTown.Panels.toBaseButton.IsActive);

        static string OpenTab() => Find<ShopUITabRootBase>().Single().Object.Name;
        static void Back(RunningTown town) => town.Click(Find<Button>().Last(button => button.Object.Name == "Back"));
    }

    [Fact]
    public void Purchases_fill_the_free_slots_and_then_the_slot_that_the_player_chooses()
    {
        using var town = OpenPage<ShopCOC>(level: 3);
        foreach (string name in new[] { "Rocket Strike", "Repair", "Mine Field" })
        {
            Choose(town, name);
            town.Click(Info.purchase, wait: 0.1f);
            town.Tap(Key.Escape, wait: 0.1f);
        }
        Assert.Equal("Rocket Strike, Repair, Mine Field", Equipped);

        Choose(town, "Bombardment");
        town.Click(Info.purchase, wait: 0.1f);
        Assert.Equal((3, "Choose a slot"), (Strip._slots.Count(slot => slot.IsSelected), Info.equipText.Text));
        town.Tap(Key.Escape, wait: 0.1f);
        Assert.Null(Strip.SelectedSlot);
        Choose(town, "Bombardment");
        town.Click(Info.equip, wait: 0.1f);
        town.Click(Strip._slots[1], wait: 0.1f);
        Assert.Equal("Rocket Strike, Bombardment, Mine Field", Equipped);
        Assert.Null(Strip.SelectedSlot);
        Assert.True(Info.deequip.Object.IsActive);

        town.Click(Strip._slots[1], wait: 0.1f);
        Assert.Equal("Rocket Strike, -, Mine Field", Equipped);
        Assert.True(Info.equip.Object.IsActive);
        town.Tap(Key.Escape, wait: 0.1f);
        town.Click(Strip._slots[0], wait: 0.1f);
        Assert.Equal("-, -, Mine Field", Equipped);
        Assert.Empty(Find<ShopItemInfoUI>());
    }

    private static List<T> Find<T>() where T : Component => RunningTown.Panels.townPanel.AllInChildren<T>();

    private static void Choose(RunningTown town, string name) => town.Click(Find<MainGunListItemPresenter>().Single(card => card.Item!.ItemName == name), wait: 0.1f);

    /// <summary>Opens the page of a building that stands in the first slot.</summary>
    private static RunningTown OpenPage<T>(int level) where T : ShopBuilding
    {
        var town = new RunningTown(wave: 20, gold: 100_000, crystals: 1000, prepare: () =>
        {
            ShopBuilding building = ProgressManager.Buildings.OfType<T>().Single();
            ProgressManager.Instance.StorageContainer.Inventory.Buildings[building.Id].Level.Value = level;
            building.TryEquipReplace(0);
        });
        town.Click(RunningTown.Panels.toTownButton);
        town.Click(RunningTown.Menu.buildingSlots[0]);
        return town;
    }
}
