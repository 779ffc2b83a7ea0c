/// <summary>A reward for having come as far as a wave.</summary>
public sealed class WaveProgressReward
{
    /// <summary>Stands in saves.</summary>
    public required string Name { get; init; }

    public int MinWaveToUnlock { get; init; }
    public CurrencyAmount Currency { get; init; }
}
