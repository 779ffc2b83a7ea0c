/*
 * Holds one saved flag, RateUsClicked, which is set from outside; nothing here changes it.
 */
namespace Orvane.Duskmere.Storages;

public sealed class RateUsCache : ObservablePropertiesContainer
{
    public RateUsCache(string key, string debugKey) : base(key, debugKey) => Add<bool>("R", nameof(RateUsClicked));

    public IObservableProperty<bool> RateUsClicked => Get<bool>("R");
}
