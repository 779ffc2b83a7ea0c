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
        Assert.Equal(ProgressManager.Skills.Count, Find<MainGunListItemPresenter>().Count);
        Back(town);
        Assert.True(RunningTown.Panels.toBaseButton.IsActive);

        static string OpenTab() => Find<ShopUITabRootBase>().Single().Object.Name;
        static void Back(RunningTown town) => town.Click(Find<Button>().Last(button => button.Object.Name == "Back"));
    }

    [Fact]
    public void Cards_show_the_missing_requirement_of_an_item()
    {
        using var town = OpenPage<ShopCOC>(level: 3);
        Assert.Equal("Tactical Station Lvl 5", NeedOf("Energy Dome"));
        Assert.StartsWith("<sprite=0>", NeedOf("Bombardment"));
        Choose(town, "Bombardment");
        town.Click(Info.purchase, wait: 0.4f);
        town.Tap(Key.Escape, wait: 0.1f);
        Assert.Equal("", NeedOf("Bombardment"));

        static string NeedOf(string name) => Find<MainGunListItemPresenter>().Single(card => card.Item!.ItemName == name).Card.NeedLabel.Text;
    }

    [Fact]
    public void Purchases_fill_the_free_slots_and_then_the_slot_that_the_player_chooses()
    {
        using var town = OpenPage<ShopCOC>(level: 3);
        foreach (string name in new[] { "Rocket Strike", "Repair", "Mine Field" })
        {
            Choose(town, name);
            town.Click(Info.purchase, wait: 0.4f);
            town.Tap(Key.Escape, wait: 0.1f);
        }
        Assert.Equal("Rocket Strike, Repair, Mine Field", Equipped);

        Choose(town, "Bombardment");
        town.Click(Info.purchase, wait: 0.4f);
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
        ProgressManager.Instance.StorageContainer.Inventory.Skills.Slots.GetSlotAt(2).Value = "999";
        Assert.Equal("-, -, -", Equipped);
    }

    [Fact]
    public void The_description_of_a_bought_skill_shows_the_gain_of_the_next_level()
    {
        using var town = OpenPage<ShopCOC>(level: 3);
        Choose(town, "Rocket Strike");
        Assert.EndsWith("</color> s", Info.statsHolder.Children[0].Get<StatDisplay>()!.valueText.Text, StringComparison.Ordinal);
        Assert.DoesNotContain("+", Info.descriptionText.Text, StringComparison.Ordinal);
        town.Click(Info.purchase, wait: 0.4f);
        Assert.Contains("+", Info.descriptionText.Text, StringComparison.Ordinal);
    }

    /// <summary>Two soldiers, who hit seven times a second for 0.8 each.</summary>
    [Fact]
    public void The_panel_of_a_squad_shows_the_damage_per_second_of_all_its_soldiers()
    {
        using var town = OpenPage<ShopBarracks>(level: 3);
        ShopTroops squad = ProgressManager.Instance.PrefabsProvider.Troops.Single(troop => troop.ItemName == "Flame Squad");
        squad.Set(new { HitsPerSoldier = 7f });
        squad.SetValue("SquadSize", 2);
        squad.SetValue("Damage", 0.4f, 0.4f);
        Choose(town, "Flame Squad");
        StatDisplay row = Info.statsHolder.Children[4].Get<StatDisplay>()!;
        Assert.Equal(("Damage per second in a crowd", "11"), (row.NameText.Text, row.valueText.Text));
    }

    /// <summary>After the first click another button appears under the pointer.</summary>
    [Fact]
    public void A_double_click_has_the_effect_of_one_click()
    {
        using var town = new RunningTown(wave: 30, gold: 100_000);
        town.Click(RunningTown.Menu.turretSlots[0]);
        CannonBrowserElement card = RunningTown.Panels.cannonBrowserRect.AllInChildren<CannonBrowserElement>().Single(card => card.WeaponID() == 7);
        DoubleClick(card.Object.Get<Area>()!.ScreenRect.Center);
        Assert.False(ProgressManager.Instance.IsWeaponUnlocked(7));

        Rect buy = RunningTown.Panels.cannonPurchasePanel.Get<CannonPurchasePanel>()!.buyButton.Area.ScreenRect;
        DoubleClick(new Vector2(buy.Max.X - 20, buy.Center.Y));
        Assert.Equal((1, 7), (ProgressManager.Instance.GetWeaponLevel(7), ProgressManager.Instance.GetEquippedGunInSlot(0)));

        void DoubleClick(Vector2 position)
        {
            town.Game.Pointers.Move(position);
            for (int i = 0; i < 2; i++)
            {
                town.Game.Pointers.Press();
                town.Game.Pointers.Release();
                town.Game.Run(0.12f);
            }
            town.Game.Run(0.5f);
        }
    }

    [Fact]
    public void Fast_clicks_on_one_button_all_count()
    {
        using var town = OpenPage<ShopCOC>(level: 3);
        Choose(town, "Repair");
        town.Click(Info.purchase, wait: 0.4f);
        for (int i = 0; i < 4; i++)
            town.Click(Info.upgrade, wait: 0.1f);
        Assert.Equal(5, Info.SelectedItem!.CurrentLevel);
    }

    [Fact]
    public void Any_other_action_ends_the_choice_of_a_slot()
    {
        using var town = OpenPage<ShopCOC>(level: 3);
        foreach (string name in new[] { "Rocket Strike", "Repair", "Mine Field", "Bombardment" })
        {
            Choose(town, name);
            town.Click(Info.purchase, wait: 0.4f);
            town.Tap(Key.Escape, wait: 0.1f);
        }
        SlotsPanel strip = Strip;
        Toggle[] tabs = [.. Find<Toggle>()];
        Action[] others = [() => town.Tap(Key.Escape, wait: 0.1f), () => town.Click(Info.upgrade, wait: 0.1f), () => town.Click(tabs[0], wait: 0.1f)];
        foreach (Action doOther in others)
        {
            town.Click(tabs[1], wait: 0.1f);
            if (Find<ShopItemInfoUI>().Count == 0)
                Choose(town, "Bombardment");
            town.Click(Info.equip, wait: 0.1f);
            town.Click(Info.equip, wait: 0.1f);
            Assert.Equal((3, "Choose a slot"), (strip._slots.Count(slot => slot.IsSelected), Info.equipText.Text));
            doOther();
            Assert.Null(strip.SelectedSlot);
        }
        Assert.Equal(["Rocket Strike", "Repair", "Mine Field"], strip._slots.Select(slot => slot.Data!.ItemName));
    }

    [Fact]
    public void The_laboratory_shows_the_state_of_every_passive_skill()
    {
        using var town = OpenPage<ShopLaboratory>(level: 2);
        PassiveSkillPresenter[] tiles = [.. Find<PassiveSkillPresenter>()];
        Assert.Equal([false, false, true, true, true, true, true, true], tiles.Select(tile => tile._lock.IsActive));
        town.Click(tiles[1], wait: 0.1f);
        town.Click(Info.purchase, wait: 0.4f);
        town.Click(Info.upgrade, wait: 0.1f);
        town.Tap(Key.Escape, wait: 0.1f);
        Assert.Equal(("2/10", true, "0/10", false), (tiles[1]._levelLavel.Text, tiles[1]._level.Object.IsActive, tiles[0]._levelLavel.Text, tiles[0]._level.Object.IsActive));

        town.Click(tiles[7], wait: 0.1f);
        Assert.Equal("Requires Laboratory level 10 to unlock", Info.lockedLabel.Text);
        town.Click(Info.lockedPurchase, wait: 0.1f);
        NotificationArrow arrow = NotificationPanel.Instance!.arrowPanel.GetInChildren<NotificationArrow>()!;
        Assert.Equal(Find<Toggle>()[0].Transform, arrow.Target);
    }

    [Fact]
    public void The_laboratory_is_upgraded_and_boosted_on_its_own_tab()
    {
        using var town = OpenPage<ShopLaboratory>(level: 2);
        town.Click(Find<Toggle>()[0]);
        town.Click(Info.upgrade, wait: 0.1f);
        Assert.Equal("Level 3/20", Info.levelText.Text);
        Assert.True(Laboratory.Instance!.levelUpParticle!.IsPlaying);
        town.Click(Info.Booster.boost, wait: 0.1f);
        town.Click(Info.Booster.activateBoostCurrency, wait: 0.1f);
        Assert.True(Laboratory.Instance.IsBoostActive);
        Assert.True(Laboratory.Instance.Object.Get<BuildingBoostFx>()!._objectsToEnable[0].IsActive);
    }

    /// <summary>A logged error fails the test.</summary>
    [Fact]
    public void Every_item_of_a_building_can_be_bought_upgraded_and_equipped_on_its_page()
    {
        foreach (Type building in new[] { typeof(ShopCOC), typeof(ShopBarracks), typeof(ShopLaboratory) })
        {
            using RunningTown town = OpenPage(building, level: 20);
            int count = Items().Length;
            for (int i = 0; i < count; i++)
            {
                Items()[i].Object.Get<Button>()!.Click();            // it may be outside the visible part of the list
                town.Game.RunFrames();
                ShopItem item = Info.SelectedItem!;
                Assert.NotNull(Info.titleIcon.Picture);
                town.Click(Info.purchase, wait: 0.4f);
                if (Info.equipText.Text == "Choose a slot")
                    town.Click(Strip._slots[i % 3], wait: 0.05f);
                town.Click(Info.upgrade, wait: 0.4f);
                Assert.Equal((item, 2, true), (item, item.CurrentLevel, item.IsEquipped()));
                town.Tap(Key.Escape, wait: 0.05f);
            }
        }

        static Component[] Items() => [.. Find<MainGunListItemPresenter>(), .. Find<PassiveSkillPresenter>()];
    }

    private static List<T> Find<T>() where T : Component => RunningTown.Panels.townPanel.AllInChildren<T>();

    private static void Choose(RunningTown town, string name) => town.Click(Find<MainGunListItemPresenter>().Single(card => card.Item!.ItemName == name), wait: 0.1f);

    private static RunningTown OpenPage<T>(int level) where T : ShopBuilding => OpenPage(typeof(T), level);

    /// <summary>Opens the page of a building in the first slot.</summary>
    private static RunningTown OpenPage(Type kind, int level)
    {
        var town = new RunningTown(wave: 20, gold: 1_000_000, crystals: 10_000, prepare: () =>
        {
            ShopBuilding building = ProgressManager.Buildings.Single(item => item.GetType() == kind);
            ProgressManager.Instance.StorageContainer.Inventory.Buildings[building.Id].IsBought.Value = true;
            ProgressManager.Instance.StorageContainer.Inventory.Buildings[building.Id].Level.Value = level;
            building.TryEquipReplace(0);
        });
        town.Click(RunningTown.Panels.toTownButton);
        town.Click(RunningTown.Menu.buildingSlots[0]);
        return town;
    }
}
