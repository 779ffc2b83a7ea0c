namespace Orvane.Duskmere.Storages;

/// <summary>Amount in a mine at a certain time. The production since then is calculated from the time.</summary>
public sealed class Building_Mines : ObservablePropertiesContainer
{
    public Building_Mines(string key, string debugKey) : base(key, debugKey)
    {
        Add("L", nameof(LastSeen), Game.Current.Clock.LocalDate);
        Add<float>("P", nameof(PersistentResourcesInMine));
    }

    public IObservableProperty<DateTime> LastSeen => Get<DateTime>("L");
    public IObservableProperty<float> PersistentResourcesInMine => Get<float>("P");
}
