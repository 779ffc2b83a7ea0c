namespace Tests.Town;

public class ItemPanelTests
{
    private static ShopItemInfoUI Panel => RunningTown.Panels.buildingBuyPanel.Get<ShopItemInfoUI>()!;

    private static Inventory Inventory => ProgressManager.Instance.StorageContainer.Inventory;

    /// <summary>Texts of the visible buttons. Disabled buttons are in brackets.</summary>
    private static string[] Buttons => [.. Panel.purchase.Object.Parent!.Children.ToArray().Where(child => child.IsActive).Select(child =>
    {
        string text = string.Join(' ', child.AllInChildren<Label>().Select(label => label.Text)).ReplaceLineEndings(" ").Replace("<sprite=0>", "$", StringComparison.Ordinal);
        return child.Get<Button>() is { IsUsable: false } ? $"({text})" : text;
    })];

    /// <summary>Level 0 means that the item was not bought.</summary>
    [Theory]
    [InlineData("Laboratory", 0, false, "$250 Complete Wave 18 to unlock")]
    [InlineData("Tactical Station", 0, false, "FREE")]
    [InlineData("Barracks", 0, false, "Buy $250")]
    [InlineData("Barracks", 3, false, "Level Up $460", "Equip")]
    [InlineData("Barracks", 3, true, "Level Up $460")]
    [InlineData("Barracks", 20, true, "Max Level")]
    [InlineData("Arsenal", 2, false, "Level Up $460", "Equip")]
    [InlineData("Arsenal", 2, true, "Level Up $460", "Boost")]
    [InlineData("Gold Mine", 1, true, "Level Up $300", "(Collect)")]
    public void The_buttons_follow_the_state_of_the_item(string name, int level, bool isPlaced, params string[] buttons)
    {
        using var town = new RunningTown(wave: 15);
        Show(name, level, isPlaced);
        Assert.Equal(buttons, Buttons);
    }

    /// <summary>A save of an earlier version can contain such a level.</summary>
    [Fact]
    public void A_level_above_the_highest_is_shown_as_the_highest()
    {
        using var town = new RunningTown(wave: 15);
        Show("Barracks", level: 31, isPlaced: true);
        Assert.Equal("Level 20/20", Panel.levelText.Text);
        Assert.Equal(["Max Level"], Buttons);
    }

    [Fact]
    public void The_gain_of_the_next_level_stands_in_the_description_if_there_is_no_stat_for_it()
    {
        using var town = new RunningTown(wave: 15);
        ShopPassiveSkill bounty = ProgressManager.Instance.PrefabsProvider.PassiveSkills.Single(skill => skill.ItemName == "Bounty");
        bounty.SetValue("AdditionalGoldReward", 0, 7);
        Loadout.SetLevel(bounty, 3);
        Show("Barracks", level: 1, isPlaced: false);
        Panel.SetInfo(bounty);
        Assert.Matches("pay .*21%.* .*\\+7%.* more gold", Panel.descriptionText.Text);
    }

    [Fact]
    public void Long_Shift_lengthens_the_boosts_of_buildings()
    {
        using var town = new RunningTown(prepare: () =>
        {
            ShopPassiveSkill shift = ProgressManager.Instance.PrefabsProvider.PassiveSkills.Single(skill => skill.ItemName == "Long Shift");
            shift.SetValue("ExtraDuration", 0, 3);
            Loadout.SetLevel(shift, 2);
        });
        ShopArsenal arsenal = ProgressManager.Buildings.OfType<ShopArsenal>().Single();
        arsenal.BoostDescriptionTemplate = "{DUR} min";
        Assert.Equal("<color=yellow>66</color> min", arsenal.BoostDescription);
        Assert.True(arsenal.TryActivateBoost(useCurrency: false));
        Assert.Equal(3599 + (6 * 60), arsenal.RemainingBoostLifetime);
    }

    [Fact]
    public void A_boost_counts_down_and_ends_while_the_panel_is_open()
    {
        using var town = new RunningTown(wave: 15, gold: 460, crystals: 12, prepare: () =>
        {
            ShopArsenal arsenal = ProgressManager.Buildings.OfType<ShopArsenal>().Single();
            arsenal.Set(new { StatBase = 10f, StatGrowth = 1f });
            arsenal.SetPrices(1000, 460);
        });
        Show("Arsenal", level: 2, isPlaced: true);
        int boosts = 0;
        Panel.FxBoosted += () => boosts++;

        town.Click(Panel.Booster.boost, wait: 0.1f);
        Assert.Equal(("Booster", "22%"), (Panel.levelText.Text, Value(0)));
        Assert.Equal(["Activate $10"], Buttons);
        town.Tap(Key.Escape, wait: 0.1f);
        Assert.Equal(["Level Up $460", "Boost"], Buttons);

        town.Click(Panel.Booster.boost, wait: 0.1f);
        Panel.Object.SetActive(false);
        town.Game.RunFrames(2);
        Panel.SetInfo(Panel.SelectedItem!);
        Assert.Equal((0, 12, "Level 2/20"), (boosts, ProgressManager.Instance.GetPlayerCrystals(), Panel.levelText.Text));

        town.Click(Panel.Booster.boost, wait: 0.1f);
        Rect activate = Panel.Booster.activateBoostCurrency.Area.ScreenRect;
        town.Game.Pointers.Move(new Vector2(activate.Min.X + 100, activate.Center.Y));
        for (int click = 0; click < 2; click++)         // a double click does not buy the next level too
        {
            town.Game.Pointers.Press();
            town.Game.Pointers.Release();
            town.Game.Run(0.1f);
        }
        Assert.Equal((1, 2, 460), (boosts, ProgressManager.Instance.GetPlayerCrystals(), ProgressManager.Instance.GetPlayerCoins()));
        Assert.StartsWith("Active 00:59:5", Buttons[1], StringComparison.Ordinal);
        town.Game.Clock.DateShift += TimeSpan.FromMinutes(60);
        town.Game.Run(1.1f);
        Assert.Equal(["Level Up $460", "Boost"], Buttons);
        Assert.Equal("12%", Value(0));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_video_pays_for_a_boost_if_it_is_watched_to_its_end(bool isWatched)
    {
        var video = new TestVideo();
        using var town = new RunningTown(wave: 15, crystals: 12, video: video);
        Show("Arsenal", level: 2, isPlaced: true);
        town.Click(Panel.Booster.boost, wait: 0.4f);
        Assert.Equal(["Activate $10", "Activate $ Free"], Buttons);
        town.Click(Panel.Booster.activateBoostAd, wait: 0.1f);
        video.Answer(isWatched);
        Assert.Equal((isWatched, 12), (((IBoostableShopItemData)Panel.SelectedItem!).IsBoostActive, ProgressManager.Instance.GetPlayerCrystals()));
        Assert.Equal("Level 2/20", Panel.levelText.Text);
    }

    [Fact]
    public void Without_enough_money_nothing_changes_and_one_window_opens()
    {
        using var town = new RunningTown(wave: 15, gold: 249);
        Show("Barracks", level: 0, isPlaced: false);
        town.Game.RunFrames();
        Assert.Equal(ButtonStyle.Locked, Panel.purchase.Style);
        Panel.FxPurchased += () => Assert.Fail("Nothing was bought.");
        town.Click(Panel.purchase);
        Assert.True(WindowManager.Utility.IsTopmostWindow(WindowHandlers.NotEnought));
        town.Tap(Key.Escape);
        Assert.False(WindowManager.Utility.IsAnyWindowOpened);
        Assert.Equal(["Buy $250"], Buttons);
        Assert.Equal(249, ProgressManager.Instance.GetPlayerCoins());
        ProgressManager.Instance.SaveResources(250, 0);
        town.Game.RunFrames();
        Assert.Equal(ButtonStyle.Primary, Panel.purchase.Style);
    }

    [Fact]
    public void Enter_places_an_item_before_it_raises_the_level()
    {
        using var town = new RunningTown(wave: 15, gold: 460);
        Show("Arsenal", level: 2, isPlaced: false);
        Panel.SelectedSlot = 0;
        town.Tap(Key.Enter);
        Assert.Equal((true, 2, 460), (Panel.SelectedItem!.IsEquipped(0), Panel.SelectedItem.CurrentLevel, ProgressManager.Instance.GetPlayerCoins()));
        town.Tap(Key.Enter);
        Assert.Equal((3, 0), (Panel.SelectedItem.CurrentLevel, ProgressManager.Instance.GetPlayerCoins()));
    }

    /// <summary>Uses the panel as a shop page with a row of slots does.</summary>
    [Fact]
    public void A_purchase_fills_a_free_slot_silently_and_asks_for_a_slot_if_there_is_none()
    {
        using var town = new RunningTown(wave: 15, gold: 100_000);
        Inventory.Buildings[ProgressManager.Buildings.OfType<ShopCOC>().Single().Id].Level.Value = 20;
        ShopSkill[] skills = [.. ProgressManager.Skills.Where(skill => skill.IsUnlocked && !skill.IsBought())];
        SceneObject page = town.Game.Scenes.Active.Add("Page", o => o.Add(new Canvas { SortingOrder = 1 }));
        ShopItemInfoUI panel = page.SidePanel("Item", ItemInfoLayout.Build).Get<ShopItemInfoUI>()!;
        int equipped = 0, bought = 0;
        TaskCompletionSource<bool>? request = null;
        panel.FxEquipped += () => equipped++;
        panel.FxPurchased += () => bought++;
        panel.WantsToSelectSlot += asked => request = asked;

        int free = Inventory.Skills.Slots.EmptySlotsIndices.Count();
        for (int i = 0; i <= free; i++)
        {
            Assert.Null(request);
            panel.SetInfo(skills[i]);
            town.Click(panel.purchase, wait: 0.1f);
        }
        Assert.Equal((free + 1, 0, "Choose a slot"), (bought, equipped, panel.equipText.Text));
        panel.SelectedSlot = 1;
        request!.SetResult(true);
        Assert.Equal((1, "Equip", true), (equipped, panel.equipText.Text, skills[free].IsEquipped(1)));
    }

    private static string Value(int row) => Panel.statsHolder.Children[row].Get<StatDisplay>()!.valueText.Text;

    private static void Show(string name, int level, bool isPlaced)
    {
        ShopBuilding item = ProgressManager.Buildings.Single(building => building.ItemName == name);
        if (item is not ShopCOC)            // it is free
            item.SetPrices(250, 300, 460);
        item.ShopData.Set(new { MinWaveToUnlock = new OptionalField<int>(item is ShopLaboratory ? 18 : 5) });
        Loadout.SetLevel(item, level);
        if (isPlaced)
            item.TryEquipReplace(0);
        RunningTown.Panels.ShowMainMenuUI(false);
        RunningTown.Panels.townPanel.SetActive(true);
        Panel.SetInfo(item);
    }
}
