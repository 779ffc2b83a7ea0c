/// <summary>Reward for reaching a wave.</summary>
public sealed class WaveProgressReward
{
    /// <summary>Key in saves. Must never change.</summary>
    public required string Name { get; init; }

    public int MinWaveToUnlock { get; init; }
    public CurrencyAmount Currency { get; init; }
}
