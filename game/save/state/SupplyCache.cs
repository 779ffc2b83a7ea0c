namespace Orvane.Duskmere.Storages;

public sealed class SupplyCache : ObservablePropertiesContainer
{
    public SupplyCache(string key, string debugKey) : base(key, debugKey) => Add<int>("S", nameof(CurrentSupply));

    /// <summary>Index of the next supply of the day.</summary>
    public IObservableProperty<int> CurrentSupply => Get<int>("S");
}
