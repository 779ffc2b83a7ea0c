/// <summary>Card of the crystal shop with free gold for a video.</summary>
public sealed class FreeGoldCard : Component
{
    private const int FreeGold = 1000;

    public required Button freeGoldButton { get; init; }

    /// <summary>Shown while the player has to wait for the next video.</summary>
    public required SceneObject freeGoldTimeLeftPanel { get; init; }

    public required Label freeGoldTimeLeftText { get; init; }
    public required Label _freeGoldLabel { get; init; }

    private IRewardedVideo? _video;

    /// <summary>Shown while a video can be watched.</summary>
    public SceneObject freeGoldWatch => freeGoldButton.Object;

    private static DeviceTimeManager DeviceClock => DeviceTimeManager.Instance;

    public void Refresh()
    {
        bool isWaiting = !DeviceClock.isReadyForAD();
        Object.SetActive(_video is not null && (isWaiting || _video.isRewardedVideoReady));
        freeGoldWatch.SetActive(!isWaiting);
        freeGoldTimeLeftPanel.SetActive(isWaiting);
        freeGoldTimeLeftText.SetTime(DeviceClock.GetSecondsLeftTillAd());
        _freeGoldLabel.Text = ItemReward.RewardType.Gold.FormatAmount(FreeGold.ScaleGold());
    }

    public void WatchFreeGoldVideo()
    {
        if (_video is { isRewardedVideoReady: true } && DeviceClock.isReadyForAD())
            _video.ShowRewardedVideoWithCallback(this, FreeGoldVideoWatched);
    }

    protected override void OnCreated() => freeGoldButton.Clicked += WatchFreeGoldVideo;

    private void FreeGoldVideoWatched(bool isResult)
    {
        DeviceClock.RewardAdWatched();
        if (!isResult)
            return;
        AnalyticsEvents.FreeGold.free_gold_taped();
        RewardPanel.Give(ItemReward.RewardType.Gold, FreeGold.ScaleGold(), canDouble: true, startClock: true, AnalyticsEvents.FreeGold.free_gold_double).Forget(this);
    }

    [Inject] private void Construct(IRewardedVideo? video) => _video = video;
}
