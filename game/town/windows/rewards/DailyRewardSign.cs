/// <summary>Shows an object while today's reward can be claimed.</summary>
public sealed class DailyRewardSign : Component
{
    /// <summary>Seconds between two checks whether a new day has begun.</summary>
    private const float Interval = 60;

    public required SceneObject Sign { get; init; }

    private DailyRewardsCache _rewards = null!;
    private double _nextCheck;

    protected override void OnFirstFrame()
    {
        _rewards.ClaimedToday.ValueChanged += Update;
        UntilRemoved(() => _rewards.ClaimedToday.ValueChanged -= Update);
        Show();
    }

    protected override void OnUpdate()
    {
        if (!Clock.HasReachedReal(_nextCheck))
            return;
        _nextCheck = Clock.RealNow + Interval;
        DeviceTimeManager.Instance.IsDailyRewardReset();
    }

    private void Update(ObservablePropertyChangedEventArgs<bool> args) => Show();

    private void Show() => Sign.SetActive(!_rewards.ClaimedToday.Value);

    [Inject] private void Construct(PlayerCache playerCache) => _rewards = playerCache.DailyRewardsCache;
}
