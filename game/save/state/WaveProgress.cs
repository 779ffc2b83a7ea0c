/*
 * Creates one entry per id and then a last one under L, which no id may use; as
 * LastWaveProgressItem derives from WaveProgressItem, Items yields it too, after the others.
 */
namespace Orvane.Duskmere.Storages;

/// <summary>Items and rewards that are unlocked by waves.</summary>
public sealed class WaveProgress : ItemsContainer<WaveProgressItem>
{
    public WaveProgress(string key, string debugKey, string[] waveProgressGuids) : base(key, debugKey, id => new WaveProgressItem(id), waveProgressGuids) =>
        Add(new LastWaveProgressItem("L"));

    public LastWaveProgressItem LastItem => GetProperty<LastWaveProgressItem>("L");
}
