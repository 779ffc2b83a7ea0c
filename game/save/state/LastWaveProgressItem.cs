namespace Orvane.Duskmere.Storages;

public sealed class LastWaveProgressItem : WaveProgressItem
{
    public LastWaveProgressItem(string key) : base(key) => Add(new CurrenciesContainer("R", nameof(StoredResources)));

    /// <summary>Kept back until the item is claimed.</summary>
    public CurrenciesContainer StoredResources => GetProperty<CurrenciesContainer>("R");
}
