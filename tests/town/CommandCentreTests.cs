namespace Tests.Town;

public class CommandCentreTests
{
    private static Inventory Inventory => ProgressManager.Instance.StorageContainer.Inventory;

    private static ShopItemInfoUI Info => Find<ShopItemInfoUI>().Single();

    private static IReadOnlyList<BaseExtensionSlot> Slots => BaseExtensionSlot.Instances;

    /// <summary>Names of the equipped extensions.</summary>
    private static string Equipped => string.Join(", ", Slots.Select(slot => slot.Data?.ItemName ?? "-"));

    private static int SelectedSlots => Slots.Count(slot => slot.IsSelected);

    [Fact]
    public void The_panel_of_the_main_building_shows_and_sells_its_next_level()
    {
        using var town = new RunningTown(gold: 300, prepare: static () =>
        {
            ShopMainBuilding building = ProgressManager.Instance.PrefabsProvider.MainBuilding;
            building.SetPrices(0, 160, 200, 240, 280, 320);
            building.Set(new { BaseHealth = 200f, HealthGrowth = 2800f, BaseMana = 90f, ManaGrowth = 10f });
            Inventory.MainBase.Level.Value = 4;
        });
        SceneObject model = RunningTown.Menu.mainBuilding.gfx.GetInChildren<RigModel>()!.Object;
        town.Click(RunningTown.Menu.mainBuilding);
        MainBuildingUpgradePanel panel = Find<MainBuildingUpgradePanel>().Single();
        Assert.Equal(["Level 4", "11400", "+2800", "130", "+10", "Level Up\n<sprite=0>280"],
            new[] { panel.levelText, panel.healthDisplay.valueText, panel.healthDisplay.upgradeText, panel.manaDisplay.valueText, panel.manaDisplay.upgradeText, panel.levelPriceText }.Select(label => label.Text));

        town.Click(panel.levelUpButton);
        Assert.Equal(("Level 5", 20, false), (panel.levelText.Text, ProgressManager.Instance.GetPlayerCoins(), model.Exists()));
        town.Click(panel.levelUpButton);
        Assert.Equal("Level 5", panel.levelText.Text);
        Assert.True(WindowManager.Utility.IsTopmostWindow(WindowHandlers.NotEnought));
    }

    [Fact]
    public void The_main_building_shows_the_selected_gun()
    {
        using var town = new RunningTown(wave: 30, gold: 100_000);
        town.Click(RunningTown.Menu.mainBuilding);
        OpenTab(town, 1);
        Choose(town, "Laser Gun");
        Assert.IsType<MainGun_LaserGun>(RunningTown.Menu.mainBuilding.mainGun);
        town.Tap(Key.Escape, wait: 0.4f);
        Assert.IsType<MainGun>(RunningTown.Menu.mainBuilding.mainGun);

        Choose(town, "Laser Gun");
        town.Click(Info.purchase, wait: 0.4f);
        Assert.Equal("Laser Gun", ProgressManager.Instance.GetMainGun()!.ItemName);
        town.Tap(Key.Escape, wait: 0.1f);
        Choose(town, "Gatling Gun");
        town.Click(Info.upgrade, wait: 0.1f);
        Assert.Equal(2, Info.SelectedItem!.CurrentLevel);
        Assert.IsType<MainGun>(RunningTown.Menu.mainBuilding.mainGun);
        town.Click(Find<Button>().Single(button => button.Object.Name == "Back"), wait: 0.1f);
        OpenTab(town, 0);
        Assert.IsType<MainGun_LaserGun>(RunningTown.Menu.mainBuilding.mainGun);
    }

    [Fact]
    public void An_extension_is_previewed_and_built_in_the_clicked_slot()
    {
        using var town = OpenTown();
        Task secondVisit = Towns.Open(wave: 50, gold: 10_000, crystals: 0);
        while (!secondVisit.IsCompleted)
            town.Game.RunFrames();
        town.Click(Slots[1]);
        Assert.Equal((1, true), (SelectedSlots, Slots[1].IsSelected));
        Choose(town, "Barrel Cooler");
        Assert.Equal((true, false), (Slots[1].PreviewHolder.IsActive, Slots[1].ContentHolder.IsActive));
        town.Click(Info.purchase, wait: 0.4f);
        Assert.Equal("-, Barrel Cooler, -", Equipped);

        OpenTab(town, 0);
        Assert.Equal((0, true), (SelectedSlots, Slots[1].ContentHolder.IsActive));
        town.Click(Slots[1], wait: 0.1f);
        Assert.Equal(("Barrel Cooler", true), (Info.titleText.Text, Info.deequip.Object.IsActive));
        town.Click(Slots[0], wait: 0.1f);
        Assert.Empty(Find<ShopItemInfoUI>());
        town.Tap(Key.Escape);
        Assert.Equal((0, true), (SelectedSlots, RunningTown.Panels.mainMenuPanel.IsActive));
    }

    [Fact]
    public void Without_a_free_slot_the_player_chooses_which_extension_to_replace()
    {
        using var town = OpenTown("Armour Belt", "Barrel Cooler", "Dome Amplifier");
        town.Click(RunningTown.Menu.mainBuilding);
        OpenTab(town, 2);
        Choose(town, "Mana Cell");
        town.Click(Info.purchase, wait: 0.4f);
        Assert.Equal((3, "Choose a slot"), (SelectedSlots, Info.equipText.Text));
        OpenTab(town, 1);
        Assert.Equal(("Armour Belt, Barrel Cooler, Dome Amplifier", 0), (Equipped, SelectedSlots));

        OpenTab(town, 2);
        Choose(town, "Mana Cell");
        town.Click(Info.equip, wait: 0.1f);
        town.Click(Slots[2], wait: 0.1f);
        Assert.Equal(("Armour Belt, Barrel Cooler, Mana Cell", 1), (Equipped, SelectedSlots));
        town.Click(Info.deequip, wait: 0.1f);
        Assert.Equal(("Armour Belt, Barrel Cooler, -", true), (Equipped, Slots[2].ContentHolder.IsActive));
    }

    /// <summary>A logged error fails the test.</summary>
    [Theory]
    [InlineData(1, 3)]
    [InlineData(2, 11)]
    public void Every_main_gun_and_every_extension_can_be_bought_upgraded_and_equipped(int tab, int count)
    {
        using var town = OpenTown();
        town.Click(RunningTown.Menu.mainBuilding);
        OpenTab(town, tab);
        Assert.Equal(count, Find<MainGunListItemPresenter>().Count);
        for (int i = 0; i < count; i++)
        {
            Find<MainGunListItemPresenter>()[i].Card.button.Click();            // it may be outside the visible part of the list
            town.Game.RunFrames();
            ShopItem item = Info.SelectedItem!;
            Assert.NotNull(Info.titleIcon.Picture);
            if (!item.IsBought())
                town.Click(Info.purchase, wait: 0.4f);
            if (Info.equipText.Text == "Choose a slot")
                town.Click(Slots[i % 3], wait: 0.05f);
            town.Click(Info.upgrade, wait: 0.4f);
            Assert.Equal((item, 2, true), (item, item.CurrentLevel, item.IsEquipped()));
            town.Tap(Key.Escape, wait: 0.05f);
        }
    }

    private static List<T> Find<T>() where T : Component => RunningTown.Panels.commandCenterPanel.AllInChildren<T>();

    private static void OpenTab(RunningTown town, int index) => town.Click(Find<Toggle>()[index], wait: 0.1f);

    private static void Choose(RunningTown town, string name) => town.Click(Find<MainGunListItemPresenter>().Single(card => card.Item!.ItemName == name), wait: 0.1f);

    /// <summary>Opens the town with a Tactical Station that unlocks all extensions.</summary>
    private static RunningTown OpenTown(params string[] equipped) => new(wave: 50, gold: 1_000_000, prepare: () =>
    {
        ShopCOC station = ProgressManager.Coc!;
        Inventory.Buildings[station.Id].Level.Value = 20;
        station.TryEquipReplace(0);
        for (int i = 0; i < equipped.Length; i++)
        {
            ShopBaseExtension item = ProgressManager.Instance.PrefabsProvider.BaseExtensions.Single(item => item.ItemName == equipped[i]);
            Inventory.BaseExtensions[item.Id].IsBought.Value = true;
            item.TryEquipReplace(i);
        }
    });
}
