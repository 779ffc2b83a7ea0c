namespace Orvane.Duskmere.Storages;

public sealed class PlayedTimeCache : ObservablePropertiesContainer
{
    public PlayedTimeCache(string key, string debugKey) : base(key, debugKey)
    {
        Add<bool>("C", nameof(Cached));
        Add("O", nameof(FirstGameOpen), DateTime.MinValue);
    }

    public IObservableProperty<bool> Cached => Get<bool>("C");
    public IObservableProperty<DateTime> FirstGameOpen => Get<DateTime>("O");

    /// <summary>Time since the first start of the game, including the time when it was closed.</summary>
    public TimeSpan CurrentTotalPlayedTime
    {
        get
        {
            Cache();
            return Game.Current.Clock.UtcDate - FirstGameOpen.Value;
        }
    }

    /// <summary>Stores the time of the first call. Further calls have no effect.</summary>
    public void Cache()
    {
        if (Cached.Value)
            return;
        Cached.Value = true;
        FirstGameOpen.Value = Game.Current.Clock.UtcDate;
    }
}
