/*
 * Stores whether an entry is new and whether it was claimed; callers switch both flags, and
 * subclasses need keys other than B and C.
 */
namespace Orvane.Duskmere.Storages;

public class WaveProgressItem : ObservablePropertiesContainer
{
    public WaveProgressItem(string key) : base(key, key)
    {
        Add("B", nameof(ItsNewItem), true);
        Add<bool>("C", nameof(Claimed));
    }

    /// <summary>True until the player has seen the entry.</summary>
    public IObservableProperty<bool> ItsNewItem => Get<bool>("B");

    public IObservableProperty<bool> Claimed => Get<bool>("C");
}
