/// <summary>Card of the crystal shop with the next supply. The first one of a day is free, the others need a video.</summary>
public sealed class SuppliesPanel : Component
{
    public required Image rewardImage { get; init; }
    public required Label rewardAmountText { get; init; }
    public required Label rewardInfoText { get; init; }
    public required Button suppliesButton { get; init; }
    public required Label suppliesButtonLabel { get; init; }

    /// <summary>Shown while the player has to wait for the next supply.</summary>
    public required SceneObject suppliesTimeLeftPanel { get; init; }

    public required Label suppliesTimeLeftText { get; init; }

    private IRewardedVideo? _video;

    /// <summary>Shown while the next supply can be collected.</summary>
    public SceneObject suppliesFreePanel => suppliesButton.Object;

    public bool OffersCrystals => IsOffered && Progress.GetCurrentSupply().Type == ItemReward.RewardType.Crystal;

    private static ProgressManager Progress => ProgressManager.Instance;

    private static DeviceTimeManager DeviceClock => DeviceTimeManager.Instance;

    private static bool IsFirstSupply => Progress.GetCurrentSupplyID() < 1;

    /// <summary>True during the pause between two videos. The first supply needs none.</summary>
    private static bool IsWaiting => !IsFirstSupply && !DeviceClock.isReadyForAD();

    private bool IsVideoReady => _video is { isRewardedVideoReady: true };

    private bool IsOffered => !Progress.AreAllSuppliesClaimed() && (IsFirstSupply || IsVideoReady || (_video is not null && IsWaiting));

    public void Refresh()
    {
        Object.SetActive(IsOffered);
        if (!IsOffered)
            return;
        SetReward(Progress.GetCurrentSupply());
        suppliesFreePanel.SetActive(!IsWaiting);
        suppliesButtonLabel.Text = IsFirstSupply ? "Free" : "Watch AD";
        suppliesTimeLeftPanel.SetActive(IsWaiting);
        suppliesTimeLeftText.SetTime(DeviceClock.GetSecondsLeftTillAd());
    }

    public void SetReward(ItemReward reward)
    {
        rewardImage.Picture = reward.RewardIcon;
        rewardAmountText.SetReward(reward);
        rewardInfoText.Text = reward.Type == ItemReward.RewardType.Gold ? "Some Gold" : "Some Crystals";
    }

    public void WatchSuppliesVideo()
    {
        if (IsWaiting)
            return;
        if (IsFirstSupply)
            GiveSupply();
        else if (IsVideoReady)
            _video!.ShowRewardedVideoWithCallback(this, SuppliesVideoWatched);
    }

    protected override void OnCreated() => suppliesButton.Clicked += WatchSuppliesVideo;

    /// <summary>Counts a supply as collected after it has been paid. The shop may already be closed.</summary>
    private static void CountSupply(DateTime time)
    {
        if (IsFirstSupply)
            AnalyticsEvents.FreeGold.supplies_1_taped();
        Progress.SupplyClaimed();
        DeviceClock.lastDRClaim = time;
    }

    private void SuppliesVideoWatched(bool isResult)
    {
        DeviceClock.RewardAdWatched();
        if (isResult)
            GiveSupply();
    }

    private void GiveSupply()
    {
        ItemReward supply = Progress.GetCurrentSupply();
        Action? onDoubled = IsFirstSupply ? AnalyticsEvents.FreeGold.supplies_1_doubled : null;
        DateTime time = Clock.LocalDate;        // the reward may be shown until after midnight
        RewardPanel.Give(supply.Type, supply.CurrentAmount, canDouble: true, startClock: true, onDoubled, () => CountSupply(time)).Forget(this);
    }

    [Inject] private void Construct(IRewardedVideo? video) => _video = video;
}
