/*
 * Holds one flag that starts as true, in a node tagged to skip cloud storage; its key is the
 * property's name, so a rename changes the key too.
 */
namespace Orvane.Duskmere.Storages;

public sealed class RemoteConfigCache : ObservablePropertiesContainer
{
    public RemoteConfigCache(string key) : base(key, key)
    {
        this.WithSkipCloudStorageForAllContainerTag();
        Add(nameof(IsFirstGameOpen), nameof(IsFirstGameOpen), true);
    }

    public IObservableProperty<bool> IsFirstGameOpen => Get<bool>(nameof(IsFirstGameOpen));
}
