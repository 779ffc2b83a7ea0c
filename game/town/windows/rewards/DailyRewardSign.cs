using Orvane.Duskmere.Storages;

/// <summary>Shows an object while today's reward can be claimed.</summary>
public sealed class DailyRewardSign : Component
{
    public required SceneObject Sign { get; init; }

    private DailyRewardsCache _rewards = null!;

    protected override void OnFirstFrame()
    {
        _rewards.ClaimedToday.ValueChanged += Update;
        UntilRemoved(() => _rewards.ClaimedToday.ValueChanged -= Update);
        Show();
    }

    private void Update(ObservablePropertyChangedEventArgs<bool> args) => Show();

    private void Show() => Sign.SetActive(!_rewards.ClaimedToday.Value);

    [Inject] private void Construct(PlayerCache playerCache) => _rewards = playerCache.DailyRewardsCache;
}
