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

    /// <summary>Since the game was first opened, whether it has run since or not.</summary>
    public TimeSpan CurrentTotalPlayedTime
    {
        get
        {
            Cache();
            return Game.Current.Clock.UtcDate - FirstGameOpen.Value;
        }
    }

    /// <summary>Notes the time once, at the first call ever.</summary>
    public void Cache()
    {
        if (Cached.Value)
            return;
        Cached.Value = true;
        FirstGameOpen.Value = Game.Current.Clock.UtcDate;
    }
}
