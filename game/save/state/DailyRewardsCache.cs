namespace Orvane.Duskmere.Storages;

public sealed class DailyRewardsCache : ObservablePropertiesContainer
{
    public DailyRewardsCache(string key, string debugKey) : base(key, debugKey)
    {
        Add("D", nameof(CurrentDay), 1);
        Add<bool>("T", nameof(ClaimedToday));
        Add<bool>("N", nameof(ClaimedTomorrow));
    }

    public IObservableProperty<int> CurrentDay => Get<int>("D");
    public IObservableProperty<bool> ClaimedToday => Get<bool>("T");

    /// <summary>True if the next day's reward has already been claimed.</summary>
    public IObservableProperty<bool> ClaimedTomorrow => Get<bool>("N");
}
