namespace Orvane.Duskmere.Storages;

public sealed class SupplyCache : ObservablePropertiesContainer
{
    public SupplyCache(string key, string debugKey) : base(key, debugKey) => Add<int>("S", nameof(CurrentSupply));

    /// <summary>Which of the day's supplies comes next.</summary>
    public IObservableProperty<int> CurrentSupply => Get<int>("S");
}
