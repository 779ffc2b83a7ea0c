namespace Tests.Town.Windows;

public class DailyRewardTests
{
    private static DailyRewardsCache Cache => Game.Current.Scenes.Persistent.Container.Get<PlayerCache>().DailyRewardsCache;

    private static decimal Gold => ProgressManager.Instance.GetPlayerCoins();

    /// <summary>Expected tiles: caption, with "+" if the reward can be claimed, and "-" if it was claimed.</summary>
    [Theory]
    [InlineData(1, false, false, "Today+, Tomorrow, Day 3, Day 4, Day 5, Day 6, Day 7, Day 8, Day 9, Day 10", "double")]
    [InlineData(6, true, false, "Claimed-, Claimed-, Claimed-, Claimed-, Today-, Tomorrow, Day 7, Day 8, Day 9, Day 10", "next")]
    [InlineData(11, false, false, "Today+, Tomorrow, Day 13, Day 14, Day 15, Day 16, Day 17, Day 18, Day 19, Day 20", "double")]
    [InlineData(11, true, false, "Tomorrow, Day 12, Day 13, Day 14, Day 15, Day 16, Day 17, Day 18, Day 19, Day 20", "next")]
    [InlineData(12, true, true, "Tomorrow-, Day 12, Day 13, Day 14, Day 15, Day 16, Day 17, Day 18, Day 19, Day 20", "time")]
    [InlineData(11, true, true, "Day 11, Day 12, Day 13, Day 14, Day 15, Day 16, Day 17, Day 18, Day 19, Day 20", "time")]
    public void Tiles_and_offer_show_the_state_of_the_save(int day, bool isTodayTaken, bool isTomorrowTaken, string tiles, string offer)
    {
        using RunningTown town = Open(day, isTodayTaken, isTomorrowTaken, new TestVideo(), out DailyRewardPanel window);
        Assert.Equal(tiles, string.Join(", ", window.dailyRewardElements.Select(tile => tile.dayText.Text + (tile.canClaim ? "+" : tile.claimed ? "-" : ""))));
        Assert.Equal(offer, window.claimDoubleButton.Object.IsActive ? "double" : window.claimNextDayButton.Object.IsActive ? "next" : window.timeTillResetButton.IsActive ? "time" : "");
    }

    [Fact]
    public void Two_quick_clicks_on_a_tile_pay_one_reward()
    {
        using RunningTown town = Open(1, false, false, null, out DailyRewardPanel window);
        DailyRewardElement today = window.dailyRewardElements[0];
        Assert.Equal(("Today", "200"), (today.dayText.Text, today.rewardAmountText.Text));
        town.Click(today.elementButton, wait: 0);
        town.Click(today.elementButton, wait: 1);
        RewardPanel reward = Assert.Single(WindowManager.Utility.ActiveWindows.OfType<RewardPanel>());
        town.Click(reward.okButton, wait: 1);
        Assert.Equal(200, Gold);
        Assert.Equal((2, true, false), (Cache.CurrentDay.Value, Cache.ClaimedToday.Value, today.canClaim));
    }

    /// <summary>Day 11 has the same reward as day 1.</summary>
    [Theory]
    [InlineData(11, false, true, 400)]
    [InlineData(11, false, false, 0)]
    [InlineData(13, true, true, 300)]
    public void A_video_doubles_the_reward_of_today_or_pays_that_of_tomorrow(int day, bool isTodayTaken, bool isWatched, int paid)
    {
        var video = new TestVideo();
        using RunningTown town = Open(day, isTodayTaken, false, video, out DailyRewardPanel window);
        Button button = isTodayTaken ? window.claimNextDayButton : window.claimDoubleButton;
        town.Click(button);
        Assert.False(button.IsUsable);
        video.Answer(isWatched);
        Assert.True(button.IsUsable);
        town.Game.Run(1);
        if (WindowManager.Utility.GetWindowIfOpened(WindowHandlers.DoubleReward) is { } reward)
            town.Click(reward.okButton);
        Assert.Equal((paid, isWatched ? day + 1 : day), (Gold, Cache.CurrentDay.Value));
    }

    [Fact]
    public void At_midnight_the_next_day_begins_in_the_open_window_and_its_reward_can_be_claimed_once()
    {
        using RunningTown town = Open(3, true, true, null, out DailyRewardPanel window);
        DateTimeOffset now = town.Game.Dates.Now;
        town.Game.Dates.Now = new DateTimeOffset(now.Year, now.Month, now.Day, 22, 54, 50, now.Offset);
        DeviceTimeManager.Instance.DailyRewardClaimed();
        town.Game.Run(1);
        Assert.Equal("01:05:09", window.resetTimeText.Text);
        town.Game.Dates.Now += TimeSpan.FromHours(2);
        town.Game.Run(0.1f);
        Assert.Equal(("Today", true, false), (window.dailyRewardElements[2].dayText.Text, window.dailyRewardElements[2].canClaim, window.timeTillResetButton.IsActive));

        town.Click(window.dailyRewardElements[2].elementButton, wait: 1);
        town.Click(WindowManager.Utility.GetWindowIfOpened(WindowHandlers.DoubleReward)!.okButton, wait: 1);
        Assert.True(Cache.ClaimedToday.Value);
    }

    [Fact]
    public void The_sign_of_the_gift_returns_soon_after_midnight()
    {
        using var town = new RunningTown(wave: 1);
        DeviceTimeManager.Instance.DailyRewardClaimed();
        ProgressManager.Instance.DailyRewardClaimed();
        SceneObject sign = town.Game.Scenes.Active.AllInChildren<DailyRewardSign>().Single().Sign;
        town.Game.Run(61);
        Assert.False(sign.IsActive);
        town.Game.Dates.Now += TimeSpan.FromDays(1);
        town.Game.Run(61);
        Assert.True(sign.IsActive);
    }

    private static RunningTown Open(int day, bool isTodayTaken, bool isTomorrowTaken, TestVideo? video, out DailyRewardPanel window)
    {
        var town = new RunningTown(wave: 1, video: video, prepare: () =>
        {
            foreach ((int i, ItemReward reward) in ProgressManager.Instance.GetAllDailyRewards().Rewards.Index())
                reward.Set(new { Type = ItemReward.RewardType.Gold, Amount = 200 + (50 * i) });
        });
        Cache.CurrentDay.Value = day;
        Cache.ClaimedToday.Value = isTodayTaken;
        Cache.ClaimedTomorrow.Value = isTomorrowTaken;
        DeviceTimeManager.Instance.DailyRewardClaimed();
        town.Click(RunningTown.Panels._dailyRewards, wait: 1);
        window = WindowManager.Utility.GetWindowIfOpened(WindowHandlers.DailyRewards)!;
        return town;
    }
}
