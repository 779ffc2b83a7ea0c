/*
 * Groups the current wave, the planets and the wave rewards under one node, built from the given
 * ids and fetched again by the same keys.
 */
namespace Orvane.Duskmere.Storages;

/// <summary>The player's progress in the game.</summary>
public sealed class GameProgress : ObservablePropertiesContainer
{
    public GameProgress(string key, string debugKey, PlanetsGuids[] planets, string[] waveProgressGuids) : base(key, debugKey)
    {
        // A new game starts at wave 1. The int literal also sets the type of the property, which
        // Get<int> relies on.
        Add("W", nameof(CurrentWave), 1);
        Add(new Planets("P", nameof(Planets), planets));
        Add(new WaveProgress("WP", nameof(WaveProgress), waveProgressGuids));
    }

    public IObservableProperty<int> CurrentWave => Get<int>("W");
    public Planets Planets => GetProperty<Planets>("P");
    public WaveProgress WaveProgress => GetProperty<WaveProgress>("WP");
}
