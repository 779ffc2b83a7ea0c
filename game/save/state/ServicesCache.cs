namespace Orvane.Duskmere.Storages;

public sealed class ServicesCache : ObservablePropertiesContainer
{
    /// <summary>The Cyrillic letter Te, not the Latin one. Used in saves, so it must not change.</summary>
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

    /// <summary>Play times, in ticks, of all copies that were written to the save folder or loaded from it with this progress.</summary>
    public IObservableProperty<string> OwnCopies => Get<string>("C");
}
