namespace Tests.Town.Windows;

public class CrystalShopTests
{
    private static (decimal Gold, decimal Crystals) Wallet => (ProgressManager.Instance.GetPlayerCoins(), ProgressManager.Instance.GetPlayerCrystals());

    [Theory]
    [InlineData(30, 640, 0)]
    [InlineData(29, 0, 29)]
    public void A_purchase_is_paid_or_leads_to_the_gifts(int crystals, int goldAfter, int crystalsAfter)
    {
        using RunningTown town = Open(new TestVideo(), out CrystalShopPanel shop, crystals: crystals);
        town.Click(shop.scrollButtons[1].btn, wait: 1);
        Assert.Equal((ButtonStyle.Secondary, ButtonStyle.Primary), (shop.scrollButtons[0].btn.Style, shop.scrollButtons[1].btn.Style));
        BuyGoldButton pack = shop.Object.AllInChildren<BuyGoldButton>().Single(pack => pack.crystalsCost == 30);
        Assert.Equal("640", pack.amountText.Text);
        town.Click(pack.button, wait: 0.1f);
        town.Click(pack.button, wait: 1);           // a double click buys once
        Assert.Equal((goldAfter, crystalsAfter), Wallet);
        Assert.Equal(goldAfter == 0 ? ButtonStyle.Primary : ButtonStyle.Secondary, shop.scrollButtons[0].btn.Style);
    }

    [Theory]
    [InlineData(1, 0, false, false)]
    [InlineData(2, 0, true, false)]
    [InlineData(1, 1, false, true)]
    public void Missing_crystals_highlight_the_cards_that_give_some_or_say_where_they_come_from(int day, int supply, bool isDailyMarked, bool isSupplyMarked)
    {
        using RunningTown town = Open(new TestVideo(), out CrystalShopPanel shop);
        PlayerCache cache = Game.Current.Scenes.Persistent.Container.Get<PlayerCache>();
        cache.DailyRewardsCache.CurrentDay.Value = day;
        cache.SupplyCache.CurrentSupply.Value = supply;
        DeviceTimeManager.Instance.DailyRewardClaimed();
        shop.BuyGold(1600, 30);
        town.Game.Run(1);
        Assert.Equal([isDailyMarked, isSupplyMarked], shop.crystalHighlights.Select(highlight => highlight.IsActive));
        Assert.Equal(!isDailyMarked && !isSupplyMarked, shop.CrystalHint.IsActive);
    }

    [Fact]
    public void The_daily_card_shows_the_next_reward_and_counts_down_while_there_is_none()
    {
        using RunningTown town = Open(null, out CrystalShopPanel shop, wave: 11);
        DailyRewardCard card = shop.DailyRewardCard;
        Assert.Equal(("244", true, true, false), (card.AmountText.Text, card.freePanel.IsActive, card.getItText.IsActive, card.dailyRewardTimeLeftPanel.IsActive));
        town.Game.Dates.Now = new DateTimeOffset(2030, 5, 1, 21, 30, 0, town.Game.Dates.Now.Offset);
        DeviceTimeManager.Instance.DailyRewardClaimed();
        ProgressManager.Instance.DailyRewardClaimed();
        town.Game.Run(0.1f);
        Assert.Equal(("5", false, false, "02:30:00"), (card.AmountText.Text, card.freePanel.IsActive, card.getItText.IsActive, card.dailyRewardTimeLeftText.Text));
    }

    [Fact]
    public void After_a_video_only_the_free_supply_is_offered_for_45_minutes()
    {
        var video = new TestVideo();
        using RunningTown town = Open(video, out CrystalShopPanel shop, wave: 11);
        town.Click(shop.scrollButtons[1].btn, wait: 1);
        Assert.Equal("1.22k", shop.FreeGoldPanel._freeGoldLabel.Text);
        town.Click(shop.FreeGoldPanel.freeGoldButton);
        video.Answer(isWatched: true);
        town.Game.Run(1);
        town.Click(WindowManager.Utility.GetWindowIfOpened(WindowHandlers.DoubleReward)!.noThanksButton, wait: 1);
        Assert.Equal((1219, 0), Wallet);
        Assert.Equal((false, true, "44:58", "44:58"), (shop.FreeGoldPanel.freeGoldWatch.IsActive, shop.suppliesPanel.suppliesFreePanel.IsActive, shop.FreeGoldPanel.freeGoldTimeLeftText.Text, shop.suppliesPanel.suppliesTimeLeftText.Text));
        town.Game.Dates.Now += TimeSpan.FromMinutes(44);
        town.Game.Run(59);
        Assert.Equal((true, true, "Free"), (shop.FreeGoldPanel.freeGoldWatch.IsActive, shop.suppliesPanel.suppliesFreePanel.IsActive, shop.suppliesPanel.suppliesButtonLabel.Text));
    }

    [Fact]
    public void The_first_supply_of_the_day_is_free_and_the_others_cost_a_video()
    {
        var video = new TestVideo();
        using RunningTown town = Open(video, out CrystalShopPanel shop);
        for (int i = 0; i < 5; i++)
        {
            Assert.Equal(i == 0 ? "Free" : "Watch AD", shop.suppliesPanel.suppliesButtonLabel.Text);
            town.Click(shop.suppliesPanel.suppliesButton);
            Assert.Equal(i, video.Count);
            if (i > 0)
                video.Answer(isWatched: true);
            town.Game.Run(1);
            town.Click(WindowManager.Utility.GetWindowIfOpened(WindowHandlers.DoubleReward)!.noThanksButton, wait: 1);
            town.Game.Dates.Now += TimeSpan.FromMinutes(45);
            town.Game.Run(0.1f);
        }
        Assert.Equal((300, 10), Wallet);
        Assert.False(shop.suppliesPanel.Object.IsActive);

        town.Game.Dates.Now += TimeSpan.FromDays(1);
        town.Game.Run(0.1f);
        Assert.Equal((true, "Free", "100"), (shop.suppliesPanel.Object.IsActive, shop.suppliesPanel.suppliesButtonLabel.Text, shop.suppliesPanel.rewardAmountText.Text));
    }

    [Fact]
    public void Without_videos_only_the_first_supply_is_offered()
    {
        using RunningTown town = Open(null, out CrystalShopPanel shop);
        Assert.False(shop.FreeGoldPanel.Object.IsActive);
        town.Click(shop.suppliesPanel.suppliesButton, wait: 1);
        town.Tap(Key.Enter);
        Assert.Equal((100, 0), Wallet);
        Assert.False(shop.suppliesPanel.Object.IsActive);
    }

    [Fact]
    public void A_supply_that_is_shown_over_midnight_leaves_the_free_one_of_the_next_day()
    {
        using RunningTown town = Open(null, out CrystalShopPanel shop);
        town.Click(shop.suppliesPanel.suppliesButton, wait: 1);
        town.Game.Dates.Now += TimeSpan.FromDays(1);
        town.Tap(Key.Enter, wait: 1);
        Assert.Equal((100, 0), Wallet);
        Assert.Equal((true, "Free"), (shop.suppliesPanel.Object.IsActive, shop.suppliesPanel.suppliesButtonLabel.Text));
    }

    [Fact]
    public void A_supply_that_was_not_taken_is_paid_and_counted_at_the_end_of_the_program()
    {
        using RunningTown town = Open(null, out CrystalShopPanel shop);
        town.Click(shop.suppliesPanel.suppliesButton, wait: 1);
        town.Game.Window.RequestClose();
        Assert.Equal((100, 0), Wallet);
        Assert.Equal(1, ProgressManager.Instance.GetCurrentSupplyID());
    }

    [Fact]
    public void The_window_for_missing_money_leads_to_the_shop_over_which_the_counters_stay()
    {
        using var town = new RunningTown();
        RunningTown.Panels.ShowNotEnoughPanel(true, crystal: false);
        town.Game.Run(1);
        Assert.False(RunningTown.Panels._resourcesPanel.Object.IsActive);
        town.Click(WindowManager.Utility.GetWindowIfOpened(WindowHandlers.NotEnought)!.yesButton, wait: 2);
        CrystalShopPanel shop = WindowManager.Utility.GetWindowIfOpened(WindowHandlers.Donate)!;
        Assert.Equal(ButtonStyle.Primary, shop.scrollButtons[1].btn.Style);
        Assert.Equal((true, false), (RunningTown.Panels._resourcesPanel.Object.IsActive, PlayerResources.Instance!.PlusButton!.Object.IsActive));
        town.Tap(Key.Escape, wait: 1);
        Assert.True(PlayerResources.Instance.PlusButton.Object.IsActive);
    }

    /// <summary>Opens the shop. Daily rewards and supplies are gold and crystals in turn.</summary>
    private static RunningTown Open(TestVideo? video, out CrystalShopPanel shop, int wave = 1, int crystals = 0)
    {
        var town = new RunningTown(wave, crystals: crystals, video: video, prepare: static () =>
        {
            PrefabsProvider catalogue = ProgressManager.Instance.PrefabsProvider;
            SetInTurn(catalogue.DailyRewards.Rewards, gold: 200, crystals: 5);
            SetInTurn(catalogue.Supplies.Rewards, gold: 100, crystals: 5);
        });
        town.Click(PlayerResources.Instance!.PlusButton!, wait: 1);
        shop = WindowManager.Utility.GetWindowIfOpened(WindowHandlers.Donate)!;
        return town;
    }
    private static void SetInTurn(IReadOnlyList<ItemReward> rewards, int gold, int crystals)
    {
        foreach ((int i, ItemReward reward) in rewards.Index())
            reward.Set(i % 2 == 0 ? new { Type = ItemReward.RewardType.Gold, Amount = gold } : new { Type = ItemReward.RewardType.Crystal, Amount = crystals });
    }
}
