namespace Orvane.Duskmere.Storages;

public sealed class PlayedTimeCache : ObservablePropertiesContainer
{
    public PlayedTimeCache(string key, string debugKey) : base(key, debugKey)
    {
        Add<bool>("C", nameof(Cached));
        Add("O", nameof(FirstGameOpen), DateTime.MinValue);
        Add<int>("S", nameof(Copies));
    }

    public IObservableProperty<bool> Cached => Get<bool>("C");
    public IObservableProperty<DateTime> FirstGameOpen => Get<DateTime>("O");

    /// <summary>Number of copies of this progress that all computers have written. It tells which of two saves was played last, whatever the clocks say.</summary>
    public IObservableProperty<int> Copies => Get<int>("S");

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
