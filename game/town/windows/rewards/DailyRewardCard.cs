/// <summary>Card of the crystal shop with the next daily reward. Opens the window of the daily rewards.</summary>
public sealed class DailyRewardCard : Component
{
    /// <summary>Sign for a reward that can be claimed now.</summary>
    public required SceneObject freePanel { get; init; }

    public required SceneObject getItText { get; init; }
    public required SceneObject dailyRewardTimeLeftPanel { get; init; }
    public required Label dailyRewardTimeLeftText { get; init; }
    public required Label AmountText { get; init; }
    public required Button DailyButton { get; init; }
    public required Image _nextDailyRewardIcon { get; init; }

    private IRewardedVideo? _video;

    private static ProgressManager Progress => ProgressManager.Instance;

    private static ItemReward NextReward => Progress.GetDailyReward(Progress.GetDailyRewardCurrentDay() - 1);

    /// <summary>True if today's reward can be claimed, or tomorrow's for a video.</summary>
    private bool CanClaim => !Progress.IsDailyRewardClaimedToday() || (!Progress.IsDailyRewardClaimedTomorrow() && _video is { isRewardedVideoReady: true });

    public bool OffersCrystals => CanClaim && NextReward.Type == ItemReward.RewardType.Crystal;

    public void Refresh()
    {
        _nextDailyRewardIcon.Picture = NextReward.RewardIcon;
        AmountText.SetReward(NextReward);
        freePanel.SetActive(!Progress.IsDailyRewardClaimedToday());
        getItText.SetActive(CanClaim);
        dailyRewardTimeLeftPanel.SetActive(!CanClaim);
        DailyButton.Style = CanClaim ? ButtonStyle.Primary : ButtonStyle.Secondary;
        if (!CanClaim)
            dailyRewardTimeLeftText.SetTime(DeviceTimeManager.Instance.GetSecondsLeftTillNextDay(), withHours: true);
    }

    [Inject] private void Construct(IRewardedVideo? video) => _video = video;
}
