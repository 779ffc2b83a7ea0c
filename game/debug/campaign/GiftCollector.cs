/// <summary>Collects everything free: daily rewards, supplies, wave rewards and the content of mines.</summary>
public sealed class GiftCollector(PlayerHand hand, TownShelf shelf, ClipViewer clips)
{
    /// <summary>Gold that the shop pays for two clips, of which the second doubles the first.</summary>
    public static int ShopOffer => 2 * 1000.ScaleGold();

    private static ProgressManager Progress => ProgressManager.Instance;

    private static MainMenuPanels Panels => MainMenuPanels.Instance!;

    public void TakeAll()
    {
        if (!Progress.IsDailyRewardClaimedToday())
            TakeDailyReward();
        if (Progress.GetCurrentSupplyID() < 1)
            TakeSupply();
        if (clips.CanWatch)
            TakeFreeGold();
        if (Panels.mainMenuPanel.GetInChildren<WaveProgressButton>() is { _badge.IsSwitchedOn: true } track && HasWaveReward())
            TakeWaveRewards(track);
        foreach (ShopBuildingMineBase mine in ProgressManager.Buildings.OfType<ShopBuildingMineBase>().Where(mine => mine.CanCollect))
        {
            shelf.OpenBuilding(mine);
            hand.Click(TownShelf.Seen<ShopItemInfoUI>().collect, wait: 1.5f);
            shelf.GoHome();
        }
    }

    private static bool HasWaveReward() => Window_WaveProgress.GetItems().Any(item =>
        item is { IsUnlocked: true, CustomData: WaveProgressReward, InventoryData.Claimed.Value: false } or { IsUnlocked: true, Style: Window_WaveProgress.Style.Last });

    private void TakeDailyReward()
    {
        hand.Click(Panels._dailyRewards, wait: 1);
        DailyRewardPanel window = WindowManager.Utility.GetWindowIfOpened(WindowHandlers.DailyRewards)!;
        hand.Click(window.dailyRewardElements.First(day => day.canClaim).elementButton, wait: 1);
        clips.TakeReward();
        if (window.claimNextDayButton.Object.IsActive && clips.WatchesClips)
        {
            clips.Watch(window.claimNextDayButton);
            clips.TakeReward(isForClip: true);
        }
        CloseWindows();
    }

    private void TakeSupply()
    {
        hand.Click(OpenShop().suppliesPanel.suppliesButton, wait: 1);
        clips.TakeReward();
        CloseWindows();
    }

    private void TakeFreeGold()
    {
        clips.Watch(OpenShop().Object.GetInChildren<FreeGoldCard>()!.freeGoldButton);
        clips.TakeReward(isForClip: true);
        CloseWindows();
    }

    private CrystalShopPanel OpenShop()
    {
        hand.Click(PlayerResources.Instance!.PlusButton!, wait: 1);
        return WindowManager.Utility.GetWindowIfOpened(WindowHandlers.Donate)!;
    }

    /// <summary>Scrolls the list of wave rewards to its start, and then collects along it. The chest at its end comes last.</summary>
    private void TakeWaveRewards(EngineObject track)
    {
        hand.Click(track, wait: 1);
        Window_WaveProgress window = WindowManager.Utility.GetWindowIfOpened(WindowHandlers.WaveProgress)!;
        ScrollView list = window._scroll.Scroll;
        while (list.Offset > 1)
            hand.TurnWheel(list, 8);
        while (HasWaveReward())
        {
            if (window.Object.AllInChildren<Window_WaveProgress_RewardPresenter>().FirstOrDefault(cell => cell._selection.IsActive) is { } gift)
            {
                hand.Click(gift._presenter._button, wait: 1);
                clips.TakeReward();
            }
            else if (window.Object.AllInChildren<Window_WaveProgress_ItemPresenterLast>().FirstOrDefault(cell => cell._selectionIndicator.IsActive) is { } chest)
            {
                hand.Click(chest._button, wait: 2);
            }
            else
            {
                hand.TurnWheel(list, -4);
            }
        }
        CloseWindows();
    }

    private void CloseWindows()
    {
        for (int i = 0; WindowManager.Utility.IsAnyWindowOpened && i < 5; i++)
            hand.Tap(Key.Escape);
    }
}
