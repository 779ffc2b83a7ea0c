namespace Orvane.Duskmere.Storages;

/// <summary>Times by the clock of the player's device.</summary>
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
        Add("O", nameof(UtcOffset), CurrentUtcOffset);
    }

    /// <summary>Earliest time of the next video. Not saved, and set to the current time at each start.</summary>
    public IObservableProperty<DateTime> nextAdTime => Get<DateTime>("N");

    /// <summary>Time of the last claimed daily reward.</summary>
    public IObservableProperty<DateTime> lastDRClaim => Get<DateTime>("C");

    public IObservableProperty<DateTime> manaBoostExpiration => Get<DateTime>("M");
    public IObservableProperty<DateTime> weaponBoostExpiration => Get<DateTime>("W");
    public IObservableProperty<DateTime> skillBoostExpiration => Get<DateTime>("S");
    public IObservableProperty<DateTime> radiusBoostExpiration => Get<DateTime>("R");
    public IObservableProperty<DateTime> LaboratoryBoostExpiration => Get<DateTime>("L");

    /// <summary>Minutes between universal time and the times in the save.</summary>
    public IObservableProperty<int> UtcOffset => Get<int>("O");

    /// <summary>Minutes between universal time and the device's clock.</summary>
    public static int CurrentUtcOffset => (int)Math.Round((Game.Current.Clock.LocalDate - Game.Current.Clock.UtcDate).TotalMinutes);

    private IObservableProperty AddNow(string key, string debugKey) => Add(key, debugKey, Game.Current.Clock.LocalDate);
}
