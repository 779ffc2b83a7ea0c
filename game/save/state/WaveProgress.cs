namespace Orvane.Duskmere.Storages;

/// <summary>What opens or is given as the waves go on.</summary>
public sealed class WaveProgress : ItemsContainer<WaveProgressItem>
{
    public WaveProgress(string key, string debugKey, string[] waveProgressGuids) : base(key, debugKey, id => new WaveProgressItem(id), waveProgressGuids) =>
        Add(new LastWaveProgressItem("L"));

    public LastWaveProgressItem LastItem => GetProperty<LastWaveProgressItem>("L");
}
