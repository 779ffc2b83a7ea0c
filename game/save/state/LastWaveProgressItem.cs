namespace Orvane.Duskmere.Storages;

public sealed class LastWaveProgressItem : WaveProgressItem
{
    public LastWaveProgressItem(string key) : base(key) => Add(new CurrenciesContainer("R", nameof(StoredResources)));

    /// <summary>Collected reward, paid when the player claims it.</summary>
    public CurrenciesContainer StoredResources => GetProperty<CurrenciesContainer>("R");
}
