/// <summary>Takes all that costs nothing: daily rewards, supplies, rewards for waves, and what the mines have dug. It watches no videos.</summary>
public sealed class GiftCollector(PlayerHand hand, TownShelf shelf)
{
    private static ProgressManager Progress => ProgressManager.Instance;

    private static MainMenuPanels Panels => MainMenuPanels.Instance!;

    public void TakeAll()
    {
        if (!Progress.IsDailyRewardClaimedToday())
            TakeDailyReward();
        if (Progress.GetCurrentSupplyID() < 1)
            TakeSupply();
        if (Panels.mainMenuPanel.GetInChildren<WaveProgressButton>() is { _badge.IsSwitchedOn: true } track && HasWaveReward())
            TakeWaveRewards(track);
        foreach (ShopBuildingMineBase mine in ProgressManager.Buildings.OfType<ShopBuildingMineBase>().Where(mine => mine.CanCollect))
        {
            shelf.OpenBuilding(mine);
            hand.Click(TownShelf.Seen<ShopItemInfoUI>().collect, wait: 1.5f);
            shelf.GoHome();
        }
    }

    private static bool HasWaveReward() => Window_WaveProgress.GetItems().Any(item => item is { IsUnlocked: true, CustomData: WaveProgressReward, InventoryData.Claimed.Value: false });

    private void TakeDailyReward()
    {
        hand.Click(Panels._dailyRewards, wait: 1);
        DailyRewardPanel window = WindowManager.Utility.GetWindowIfOpened(WindowHandlers.DailyRewards)!;
        hand.Click(window.dailyRewardElements.First(day => day.canClaim).elementButton, wait: 1);
        TakeReward();
        CloseWindows();
    }

    private void TakeSupply()
    {
        hand.Click(PlayerResources.Instance!.PlusButton!, wait: 1);
        CrystalShopPanel shop = WindowManager.Utility.GetWindowIfOpened(WindowHandlers.Donate)!;
        hand.Click(shop.suppliesPanel.suppliesButton, wait: 1);
        TakeReward();
        CloseWindows();
    }

    /// <summary>Walks the track back to its start, and then along it.</summary>
    private void TakeWaveRewards(EngineObject track)
    {
        hand.Click(track, wait: 1);
        Window_WaveProgress window = WindowManager.Utility.GetWindowIfOpened(WindowHandlers.WaveProgress)!;
        ScrollView list = window._scroll.Scroll;
        while (list.Offset > 1)
            hand.TurnWheel(list, 8);
        while (HasWaveReward())
        {
            Window_WaveProgress_RewardPresenter? gift = window.Object.AllInChildren<Window_WaveProgress_RewardPresenter>().FirstOrDefault(cell => cell._selection.IsActive);
            if (gift is null)
            {
                hand.TurnWheel(list, -4);
                continue;
            }
            hand.Click(gift._presenter._button, wait: 1);
            TakeReward();
        }
        CloseWindows();
    }

    private void TakeReward()
    {
        hand.WaitFor(() => WindowManager.Utility.IsWindowOpened(WindowHandlers.DoubleReward), "the reward");
        hand.Tap(Key.Enter, wait: 1.5f);
    }

    private void CloseWindows()
    {
        for (int i = 0; WindowManager.Utility.IsAnyWindowOpened && i < 5; i++)
            hand.Tap(Key.Escape);
    }
}
