using static Window_WaveProgress;

namespace Tests.Town.Windows;

public class WaveProgressTests
{
    private static WaveProgress Saved => ProgressManager.Instance.StorageContainer.GameProgress.WaveProgress;

    private static Window_WaveProgress Window => WindowManager.Utility.GetWindowIfOpened(WindowHandlers.WaveProgress)!;

    private static WaveProgressButton MenuButton => RunningTown.Panels.mainMenuPanel.GetInChildren<WaveProgressButton>()!;

    private static string Badge => MenuButton._badge.IsSwitchedOn ? MenuButton._badgesCount.Text : "";

    [Theory]
    [InlineData(0, "a First 0 active, b Default 1, gift Reward -1.5, c Default -2.5, Last -0.4, Hide 0, Hide 0")]
    [InlineData(4, "a First 1, b Default 1, gift Reward 0.5 active, c Default -0.5, Last -0.6, Hide 0, Hide 0")]
    [InlineData(7, "a First 1, b Default 1, gift Reward 1, c Default 1 here, Last 0 active, Hide 0 active, Hide 0 active")]
    [InlineData(13, "a First 1, b Default 1, gift Reward 1, c Default 1, Last 0.2 active, Hide 0 active, Hide 0 active")]
    public void Entries_are_sorted_by_wave_and_the_next_one_is_marked(int won, string expected)
    {
        WaveItemData[] items = Arrange([Entry("c", 7), Entry("a", 3), Entry("b", 3), Entry("gift", 5) with { Style = Style.Reward }]);
        SetProgress(items, won);
        Assert.Equal(expected, string.Join(", ", items.Select(item =>
            $"{item.ItemName} {item.Style} {item.Progress:0.##}{(item.IsActive ? " active" : "")}{(item.ForceShowWaveIndicator ? " here" : "")}".Trim())));

        static WaveItemData Entry(string name, int wave) => new() { ItemName = name, WaveToUnlock = wave, InventoryData = new WaveProgressItem(name) };
    }

    [Fact]
    public void Unlocked_items_count_as_new_until_the_list_has_shown_them()
    {
        using var town = new RunningTown(wave: 10);
        Assert.Equal("11", Badge);          // four turrets, three buildings and four gifts
        town.Click(MenuButton, wait: 1);
        Window_WaveProgress_ItemPresenter next = Cell("Flame Thrower");
        Span<Vector3> corners = stackalloc Vector3[4];
        next.Object.Get<Area>()!.GetWorldCorners(corners);
        Assert.Equal(960, corners[0].X, 1f);
        Assert.Equal((true, "Wave 9"), (next._currentWaveHolder.Object.IsActive, next._currentWave.Text));

        // Two earlier cells are completely visible. Of the nine cells further left, only the two gifts still count as new.
        Assert.Equal(2, GetItems().Count(item => item is { IsUnlocked: true, InventoryData.ItsNewItem.Value: true }));
        for (int i = 0; i < 12; i++)
        {
            Window._scroll.MoveContentBy(400);
            town.Game.Run(0.4f);
        }
        town.Tap(Key.Escape);
        Assert.Equal(("", "Take your reward"), (Badge, MenuButton.Title.Text));
        foreach (WaveProgressItem item in Saved.Items)
            item.Claimed.Value = true;
        Assert.Equal("Wave rewards", MenuButton.Title.Text);
    }

    /// <summary>The cell of the Gold Mine, whose lock is opening, is reused for the Flame Thrower.</summary>
    [Fact]
    public void Fast_scrolling_does_not_remove_the_lock_of_a_locked_item()
    {
        using var town = new RunningTown(wave: 7);
        town.Click(MenuButton, wait: 0.1f);
        while (!Presenters().Any(cell => cell is { Data.ItemName: "Gold Mine", _lockAnimator.IsActive: true }))
            town.Game.RunFrames();
        for (int i = 0; i < 4; i++)
        {
            Window._scroll.MoveContentBy(-200);
            town.Game.RunFrames();
        }
        town.Game.Run(1);
        Assert.Equal((true, 1), (Cell("Flame Thrower")._lock.IsActive, Cell("Flame Thrower")._lock.Get<Group>()!.Alpha));
    }

    [Fact]
    public void The_list_starts_at_a_gift_that_would_be_hidden_on_the_left()
    {
        using var town = new RunningTown(wave: 8);
        town.Click(MenuButton, wait: 1);
        Span<Vector3> corners = stackalloc Vector3[4];
        Presenters().Single(cell => cell.Data is { WaveToUnlock: 6, Style: Style.Reward } && cell.Object.IsActive).Object.Get<Area>()!.GetWorldCorners(corners);
        Assert.Equal(60 + 200, corners[0].X, 1f);        // left edge of the list, half an entry
    }

    [Theory]
    [InlineData(10, 1860)]          // the last entry is at the right edge of the list
    [InlineData(51, 960 + 400)]     // the last entry begins at the current wave, in the middle
    public void The_list_ends_with_the_last_entry_or_the_current_wave_in_the_middle(int wave, float rightEdge)
    {
        using var town = new RunningTown(wave);
        town.Click(MenuButton, wait: 1);
        Window._scroll.MoveContentBy(-100_000);
        town.Game.Run(0.2f);
        Span<Vector3> corners = stackalloc Vector3[4];
        Window.Object.GetInChildren<Window_WaveProgress_ItemPresenterLast>()!.Object.Parent!.Get<Area>()!.GetWorldCorners(corners);
        Assert.Equal(rightEdge, corners[2].X, 1f);
    }

    [Fact]
    public void A_gift_is_paid_once_and_a_second_press_opens_its_description()
    {
        using var town = new RunningTown(wave: 9);
        decimal gold = ProgressManager.Instance.PrefabsProvider.WavesProgressReward.Single(reward => reward.MinWaveToUnlock == 8).Currency.Amount;
        WindowManager.CreateWindowAsync(WindowHandlers.WaveProgress).Forget();
        town.Game.Run(1);
        Window_WaveProgress_ItemPresenter gift = Presenters().First(cell => cell.Data.WaveToUnlock == 8 && cell.Data.Style == Style.Reward);
        Window_WaveProgress_RewardPresenter reward = gift.Object.Get<Window_WaveProgress_RewardPresenter>()!;
        Assert.Equal((true, false), (reward._selection.IsActive, reward._collectedIndicator.IsActive));
        town.Click(gift._button, wait: 0);
        town.Click(gift._button);
        town.Tap(Key.Enter, wait: 1);
        Assert.Equal((gold, false), (ProgressManager.Instance.GetPlayerCoins(), WindowManager.Utility.IsWindowOpened(WindowHandlers.DoubleReward)));
        Assert.Equal((false, true, false), (reward._selection.IsActive, reward._collectedIndicator.IsActive, gift._info.Object.IsActive));

        town.Click(gift._button);
        Assert.Equal((gold, true), (ProgressManager.Instance.GetPlayerCoins(), gift._info.Object.IsActive));
        town.Click(gift._button);
        Assert.False(gift._info.Object.IsActive);
    }

    [Theory]
    [InlineData(54, 0, 0)]
    [InlineData(55, 80, 20)]        // two battles, including lost ones
    [InlineData(56, 0, 0)]
    [InlineData(60, 80, 20)]
    public void After_the_last_gift_the_rewards_of_battles_are_saved_up_for_every_fifth_wave(int wave, int gold, int crystals)
    {
        using var town = new RunningTown(wave, prepare: SeeEverything);
        LevelCompleted(40);
        LevelCompleted(40);
        Assert.Equal((gold, crystals), (Saved.LastItem.StoredResources[CurrencyType.Gold].Amount.Value, Saved.LastItem.StoredResources[CurrencyType.Crystal].Amount.Value));
        Assert.Equal(gold > 0 ? "1" : "", Badge);
        if (gold == 0)
            return;

        WindowManager.CreateWindowAsync(WindowHandlers.WaveProgress).Forget();
        town.Game.Run(1);
        Window_WaveProgress_ItemPresenterLast last = Window.Object.AllInChildren<Window_WaveProgress_ItemPresenterLast>().Single();
        Assert.Equal(("<sprite=0>80", "<sprite=0>20"), (last._rewardLabels[0].Text, last._rewardLabels[1].Text));
        town.Click(last._button, wait: 0.1f);
        town.Click(last._button, wait: 0.5f);
        Assert.True(RunningTown.Panels._resourcesPanel.Object.IsActive);
        town.Game.Run(1.5f);
        Assert.Equal((gold, crystals), (ProgressManager.Instance.GetPlayerCoins(), ProgressManager.Instance.GetPlayerCrystals()));
        Assert.Equal((false, "<sprite=0>???"), (RunningTown.Panels._resourcesPanel.Object.IsActive, last._rewardLabels[0].Text));
        town.Tap(Key.Escape);
        Assert.Equal("", Badge);
    }

    private static void SeeEverything()
    {
        foreach (WaveProgressItem item in Saved.Items)
            item.ItsNewItem.Value = false;
    }

    private static IEnumerable<Window_WaveProgress_ItemPresenter> Presenters() => Window.Object.AllInChildren<Window_WaveProgress_ItemPresenter>();

    private static Window_WaveProgress_ItemPresenter Cell(string name) => Presenters().First(cell => cell.Data.ItemName == name);
}
