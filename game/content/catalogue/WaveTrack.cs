/// <summary>Rewards for completed waves.</summary>
public static class WaveTrack
{
    public static WaveProgressReward[] Rows() =>      // named "WaveReward03" and so on
    [
        Wave(3, Gold(300)),   Wave(6, Crystals(30)),  Wave(8, Gold(500)),   Wave(12, Crystals(30)), Wave(16, Gold(1500)), Wave(20, Crystals(40)),
        Wave(24, Gold(3000)), Wave(29, Crystals(50)), Wave(33, Gold(5000)), Wave(40, Crystals(60)), Wave(47, Gold(8000)), Wave(50, Crystals(100)),
    ];

    private static WaveProgressReward Wave(int wave, CurrencyAmount amount) => new() { Name = $"WaveReward{wave:00}", MinWaveToUnlock = wave, Currency = amount };

    private static CurrencyAmount Gold(int amount) => new(CurrencyType.Gold, amount);

    private static CurrencyAmount Crystals(int amount) => new(CurrencyType.Crystal, amount);
}
