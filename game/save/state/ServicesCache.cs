namespace Orvane.Duskmere.Storages;

public sealed class ServicesCache : ObservablePropertiesContainer
{
    /// <summary>The Cyrillic letter Te, not the Latin one. It stands in saves.</summary>
    private const string CloudSetupKey = "\u0422";

    public ServicesCache(string key, string debugKey) : base(key, debugKey)
    {
        this.WithSkipCloudStorageForAllContainerTag();
        Add<bool>(CloudSetupKey, nameof(FirstOpenCloudSavesSetup));
        Add<bool>("F", nameof(FirstOpenSetup));
        Add<bool>("A", nameof(AutoLogin));
        Add("C", nameof(OwnCopies), "");
    }

    public IObservableProperty<bool> FirstOpenCloudSavesSetup => Get<bool>(CloudSetupKey);
    public IObservableProperty<bool> FirstOpenSetup => Get<bool>("F");
    public IObservableProperty<bool> AutoLogin => Get<bool>("A");

    /// <summary>Played times, in ticks, of the copies that this progress has written to the save folder or taken over from there.</summary>
    public IObservableProperty<string> OwnCopies => Get<string>("C");
}
