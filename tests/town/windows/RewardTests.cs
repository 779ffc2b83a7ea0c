namespace Tests.Town.Windows;

public class RewardTests
{
    private static (decimal Gold, decimal Crystals) Wallet => (ProgressManager.Instance.GetPlayerCoins(), ProgressManager.Instance.GetPlayerCrystals());

    [Theory]
    [InlineData("OK", 100)]
    [InlineData("no thanks", 100)]
    [InlineData("no thanks, twice", 100)]
    [InlineData("Escape", 100)]
    [InlineData("video watched", 200)]
    [InlineData("video closed early, then no thanks", 100)]
    [InlineData("Escape during the video, which is watched", 100)]
    [InlineData("scene change", 100)]
    [InlineData("end of the program", 100)]
    [InlineData("window that cannot be made", 100)]
    public void A_reward_is_paid_once_however_its_window_is_closed(string way, int paid)
    {
        var video = new TestVideo();
        using var town = new RunningTown(video: video);
        int payments = 0;
        if (way == "window that cannot be made")
            WindowManager.InstantiateMethod = (_, _) => throw new InvalidOperationException();
        RewardPanel.Give(ItemReward.RewardType.Gold, 100, canDouble: way != "OK", onPaid: () => payments++).Forget();
        if (way == "window that cannot be made")
            Assert.Single(town.Game.TakeErrors());
        town.Game.Run(1);

        RewardPanel? window = WindowManager.Utility.GetWindowIfOpened(WindowHandlers.DoubleReward);
        switch (way)
        {
            case "OK":
                town.Click(window!.okButton);
                break;
            case "no thanks":
                town.Click(window!.noThanksButton);
                break;
            case "no thanks, twice":
                town.Click(window!.noThanksButton, wait: 0);
                town.Click(window.noThanksButton);
                break;
            case "Escape":
                town.Tap(Key.Escape);
                break;
            case "video watched":
                town.Click(window!.goldDoubleButton);
                video.Answer(isWatched: true);
                break;
            case "video closed early, then no thanks":
                town.Click(window!.goldDoubleButton);
                video.Answer(isWatched: false);
                town.Click(window.noThanksButton);
                break;
            case "Escape during the video, which is watched":
                town.Click(window!.goldDoubleButton);
                town.Tap(Key.Escape, wait: 0.1f);
                video.Answer(isWatched: true);
                break;
            case "scene change":
                Game.Current.Scenes.Persistent.Container.Get<ISceneLoader>().LoadSceneAsync("MainScene").Forget();
                break;
            case "end of the program":
                town.Game.Window.RequestClose();
                Assert.Null(LocalStorage.UnsavedSince);
                break;
        }
        town.Game.Run(2);
        Assert.Equal((paid, 0), Wallet);
        Assert.Equal(1, payments);
        Assert.Equal(way == "end of the program", WindowManager.Utility.IsWindowOpened(WindowHandlers.DoubleReward));
        Assert.Equal(way == "video watched", WindowManager.Utility.IsWindowOpened(WindowHandlers.FinalReward));
    }

    [Fact]
    public void Escape_in_the_frame_before_the_window_opens_leaves_its_button_usable()
    {
        using var town = new RunningTown();
        RewardPanel.Give(ItemReward.RewardType.Gold, 100, canDouble: false).Forget();
        town.Game.RunFrames(1);
        town.Tap(Key.Escape);
        town.Click(WindowManager.Utility.GetWindowIfOpened(WindowHandlers.DoubleReward)!.okButton);
        town.Game.Run(1);
        Assert.False(WindowManager.Utility.IsWindowOpened(WindowHandlers.DoubleReward));
        Assert.Equal((100, 0), Wallet);
    }

    [Fact]
    public void A_video_is_offered_only_while_one_is_ready()
    {
        var video = new TestVideo();
        using var town = new RunningTown(video: video);
        RewardPanel.Give(ItemReward.RewardType.Crystal, 15, canDouble: true).Forget();
        town.Game.Run(1);
        RewardPanel window = WindowManager.Utility.GetWindowIfOpened(WindowHandlers.DoubleReward)!;
        Assert.Equal(("15", "Get <sprite=0>30", true, false), (window.gemsRewardAmount.Text, window.gemsDoubleText.Text, window.noThanksButton.Object.IsActive, window.okButton.Object.IsActive));

        town.Click(window.gemsDoubleButton);
        video.isRewardedVideoReady = false;
        video.Answer(isWatched: false);
        Assert.Equal((false, false, true), (window.gemsDoubleButton.Object.IsActive, window.noThanksButton.Object.IsActive, window.okButton.Object.IsActive));
    }
}
