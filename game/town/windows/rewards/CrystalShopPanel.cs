/// <summary>Window that sells gold for crystals, and gives small amounts of both for free.</summary>
public sealed class CrystalShopPanel : DuskmereWindowBase
{
    private const int FreeGold = 1000;
    private const float ScrollDuration = 0.5f, HighlightDelay = 0.4f;

    /// <summary>Label "Free" on the next daily reward.</summary>
    public required SceneObject freePanel { get; init; }

    public required SceneObject getItText { get; init; }
    public required SceneObject dailyRewardTimeLeftPanel { get; init; }

    /// <summary>Panel with the offer of free gold.</summary>
    public required SceneObject FreeGoldPanel { get; init; }

    /// <summary>Shown while a video can be watched.</summary>
    public required SceneObject freeGoldWatch { get; init; }

    public required SceneObject suppliesPanel { get; init; }

    /// <summary>Shown while the next supply can be collected.</summary>
    public required SceneObject suppliesFreePanel { get; init; }

    /// <summary>Shown while the player has to wait for the next video.</summary>
    public required SceneObject freeGoldTimeLeftPanel { get; init; }

    /// <summary>Shown while the player has to wait for the next supply.</summary>
    public required SceneObject suppliesTimeLeftPanel { get; init; }

    public required Button freeGoldButton { get; init; }
    public required Button suppliesButton { get; init; }
    public required Button DailyButton { get; init; }
    public required Label dailyRewardTimeLeftText { get; init; }
    public required Label freeGoldTimeLeftText { get; init; }
    public required Label suppliesTimeLeftText { get; init; }
    public required Label suppliesButtonLabel { get; init; }
    public required Label _freeGoldLabel { get; init; }
    public required ScrollView scrollRect { get; init; }

    /// <summary>Buttons for the crystal section and the gold section.</summary>
    public required ScrollButtonParameters[] scrollButtons { get; init; }

    /// <summary>Highlights around the crystal offers, for players without enough crystals.</summary>
    public required SceneObject[] crystalHighlights { get; init; }

    public required Image _nextDailyRewardIcon { get; init; }

    private IRewardedVideo? _video;
    private PlayerCache _playerCache = null!;
    private SuppliesPanel supplies = null!;
    private bool rewardClaimed;
    private bool rewardAdCooldown = true;
    private bool _isVideoReady;
    private Tween? _scroller;

    public static Template Template => Template.Of("Windows/Window-Donate.prefab", CrystalShopLayout.Build);

    private static ProgressManager Progress => ProgressManager.Instance;

    private static DeviceTimeManager DeviceClock => DeviceTimeManager.Instance;

    private bool IsVideoReady => _video is { isRewardedVideoReady: true };

    private bool IsFirstSupply => Progress.GetCurrentSupplyID() < 1;

    /// <summary>Returns the open crystal shop, or a new one, on top of all windows.</summary>
    public static async Task<CrystalShopPanel> Open()
    {
        CrystalShopPanel shop = WindowManager.Utility.GetWindowIfOpened(WindowHandlers.Donate) ?? await WindowManager.CreateWindowAsync(WindowHandlers.Donate);
        shop.MoveOnTop();
        return shop;
    }

    /// <summary>Scrolls the content to a position.</summary>
    public void ScrollTo(Vector2 targetPos)
    {
        _scroller?.Kill();
        _scroller = scrollRect.Content.TweenAnchoredPosition(targetPos, ScrollDuration).OnRealTime();
    }

    public void ScrollToStart() => ScrollTo(Vector2.Zero);

    public void ScrollToCrystals() => ScrollTo(new Vector2(scrollButtons[0].centerX, 0));

    public void ScrollToGold() => ScrollTo(new Vector2(scrollButtons[1].centerX, 0));

    /// <summary>Sells gold. Without enough crystals, highlights the offers of crystals.</summary>
    public void BuyGold(int goldAmount, int crystalsPrice)
    {
        if (CommandCenterFlows.PurchaseCoinsForCrystals(goldAmount, crystalsPrice))
        {
            Game.Current.Log.Info($"Bought {goldAmount} gold for {crystalsPrice} crystals");
            return;
        }
        ScrollToCrystals();
        foreach (SceneObject highlight in crystalHighlights.TakeWhile(highlight => !highlight.IsActive))
            Game.Current.Tweens.Call(this, HighlightDelay, () => highlight.SetActive(true)).OnRealTime();
    }

    public void WatchFreeGoldVideo()
    {
        if (IsVideoReady && DeviceClock.isReadyForAD())
            _video!.ShowRewardedVideoWithCallback(this, FreeGoldVideoWatched);
    }

    public void WatchSuppliesVideo()
    {
        if (!DeviceClock.isReadyForAD())
            return;
        if (IsFirstSupply)
            GiveSupply();
        else if (IsVideoReady)
            _video!.ShowRewardedVideoWithCallback(this, SuppliesVideoWatched);
    }

    public async Task DailyRewardButton()
    {
        AnalyticsEvents.DailyRewards.dr_open_cs();
        DailyRewardPanel window = await WindowManager.CreateWindowAsync(WindowHandlers.DailyRewards);
        window.InitDailyRewards();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        supplies = suppliesPanel.Get<SuppliesPanel>()!;
        freeGoldButton.Clicked += WatchFreeGoldVideo;
        suppliesButton.Clicked += WatchSuppliesVideo;
        DailyButton.Clicked += () => DailyRewardButton().Forget(this);
        IObservableProperty<int> currentDay = _playerCache.DailyRewardsCache.CurrentDay;
        currentDay.ValueChanged += UpdateIcon;
        UntilRemoved(() => currentDay.ValueChanged -= UpdateIcon);

        void UpdateIcon(ObservablePropertyChangedEventArgs<int> args) => UpdateDailyRewardIcon();
    }

    protected override void OnShown() => Init();

    protected override void OnUpdate() => UpdateButtons();

    protected override void OnPhysicsStep() => UpdateTimers();

    private void Init()
    {
        rewardClaimed = Progress.IsDailyRewardClaimedToday() || !IsFirstSupply;
        _isVideoReady = IsVideoReady;
        if (DeviceClock.isReadyForAD())
            ResetAdButtons();
        else
            DisableAdButtons();
        UpdateSupplies();
        dailyRewardTimeLeftPanel.SetActive(false);
        UpdateDailyRewardIcon();
        _freeGoldLabel.Text = ItemReward.RewardType.Gold.FormatAmount(FreeGold.ScaleGold());
    }

    private void ResetAdButtons()
    {
        ShowAdButtons(isWaiting: false);
        suppliesButtonLabel.Text = IsFirstSupply ? "Free" : "Watch AD";
    }

    private void DisableAdButtons() => ShowAdButtons(isWaiting: true);

    private void ShowAdButtons(bool isWaiting)
    {
        rewardAdCooldown = isWaiting;
        FreeGoldPanel.SetActive(_video is not null && (isWaiting || IsVideoReady));
        freeGoldWatch.SetActive(!isWaiting);
        suppliesFreePanel.SetActive(!isWaiting);
        freeGoldTimeLeftPanel.SetActive(isWaiting);
        suppliesTimeLeftPanel.SetActive(isWaiting);
    }

    private void UpdateSupplies()
    {
        bool isOffered = !Progress.AreAllSuppliesClaimed() && (IsFirstSupply || (_video is not null && (rewardAdCooldown || IsVideoReady)));
        suppliesPanel.SetActive(isOffered);
        if (isOffered)
            supplies.SetReward(Progress.GetCurrentSupply());
    }

    private void UpdateDailyRewardIcon()
    {
        _nextDailyRewardIcon.Picture = Progress.GetDailyReward(Progress.GetDailyRewardCurrentDay() - 1).RewardIcon;
        freePanel.SetActive(true);
        getItText.SetActive(true);
    }

    private void UpdateTimers()
    {
        if (rewardClaimed)
        {
            if (DeviceClock.IsDailyRewardReset())
                Init();
            else if (Progress.IsDailyRewardClaimedTomorrow())
                dailyRewardTimeLeftText.SetTime(DeviceClock.GetSecondsLeftTillNextDay(), withHours: true);
        }
        if (rewardAdCooldown)
        {
            int seconds = DeviceClock.GetSecondsLeftTillAd();
            freeGoldTimeLeftText.SetTime(seconds);
            suppliesTimeLeftText.SetTime(seconds);
            if (DeviceClock.isReadyForAD())
                Init();
        }
        if (_isVideoReady != IsVideoReady)
            Init();
    }

    private void UpdateButtons()
    {
        float x = scrollRect.NormalizedPosition;
        foreach (ScrollButtonParameters button in scrollButtons)
            button.btn.Style = button.startX <= x && x <= button.endX ? ButtonStyle.Primary : ButtonStyle.Secondary;
    }

    private void FreeGoldVideoWatched(bool isResult)
    {
        DeviceClock.RewardAdWatched();
        DisableAdButtons();
        if (!isResult)
            return;
        AnalyticsEvents.FreeGold.free_gold_taped();
        RewardPanel.Give(ItemReward.RewardType.Gold, FreeGold.ScaleGold(), canDouble: true, startClock: true, AnalyticsEvents.FreeGold.free_gold_double).Forget(this);
    }

    private void SuppliesVideoWatched(bool isResult)
    {
        DeviceClock.RewardAdWatched();
        DisableAdButtons();
        if (isResult)
            GiveSupply();
    }

    private void GiveSupply()
    {
        ItemReward supply = Progress.GetCurrentSupply();
        Action? onDoubled = IsFirstSupply ? AnalyticsEvents.FreeGold.supplies_1_doubled : null;
        RewardPanel.Give(supply.Type, supply.CurrentAmount, canDouble: true, startClock: true, onDoubled, CountSupply).Forget(this);
    }

    /// <summary>Counts a supply as collected after it has been paid. The shop may already be closed.</summary>
    private void CountSupply()
    {
        if (IsFirstSupply)
            AnalyticsEvents.FreeGold.supplies_1_taped();
        Progress.SupplyClaimed();
        DeviceClock.DailyRewardClaimed();
        if (this.Exists())
            Init();
    }

    [Inject] private void Construct(PlayerCache playerCache, IRewardedVideo? video) => (_playerCache, _video) = (playerCache, video);
}
