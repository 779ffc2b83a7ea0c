/*
 * Stores whether a zone is completed and when it was last seen.
 */
namespace Orvane.Duskmere.Storages;

public sealed class Zone : ObservablePropertiesContainer
{
    public Zone(string key) : base(key, key)
    {
        Add<bool>("C", nameof(IsCompleted));
        // The default is the local date at creation, not a fixed value, so Game.Current.Clock must
        // be ready before a zone is built.
        Add("LS", nameof(LastSeen), Game.Current.Clock.LocalDate);
    }

    public IObservableProperty<bool> IsCompleted => Get<bool>("C");
    public IObservableProperty<DateTime> LastSeen => Get<DateTime>("LS");
}
