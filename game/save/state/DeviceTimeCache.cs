namespace Orvane.Duskmere.Storages;

/// <summary>Moments by the clock of the player's machine.</summary>
public sealed class DeviceTimeCache : ObservablePropertiesContainer
{
    public DeviceTimeCache(string key, string debugKey) : base(key, debugKey)
    {
        AddNow("N", nameof(nextAdTime)).WithSkipStorageTag();
        AddNow("C", nameof(lastDRClaim));
        AddNow("M", nameof(manaBoostExpiration));
        AddNow("W", nameof(weaponBoostExpiration));
        AddNow("S", nameof(skillBoostExpiration));
        AddNow("R", nameof(radiusBoostExpiration));
        AddNow("L", nameof(LaboratoryBoostExpiration));
    }

    /// <summary>Not saved: after each start it is now.</summary>
    public IObservableProperty<DateTime> nextAdTime => Get<DateTime>("N");

    /// <summary>When a daily reward was taken last.</summary>
    public IObservableProperty<DateTime> lastDRClaim => Get<DateTime>("C");

    public IObservableProperty<DateTime> manaBoostExpiration => Get<DateTime>("M");
    public IObservableProperty<DateTime> weaponBoostExpiration => Get<DateTime>("W");
    public IObservableProperty<DateTime> skillBoostExpiration => Get<DateTime>("S");
    public IObservableProperty<DateTime> radiusBoostExpiration => Get<DateTime>("R");
    public IObservableProperty<DateTime> LaboratoryBoostExpiration => Get<DateTime>("L");

    private IObservableProperty AddNow(string key, string debugKey) => Add(key, debugKey, Game.Current.Clock.LocalDate);
}
