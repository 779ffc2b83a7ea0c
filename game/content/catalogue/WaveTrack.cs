/// <summary>Rewards for completed waves.</summary>
public static class WaveTrack
{
    public static WaveProgressReward[] Rows() =>      // named "WaveReward03" and so on
    [
        Wave(3, Gold(300)),   Wave(6, Crystals(30)),  Wave(8, Gold(500)),   Wave(9, Crystals(40)),  Wave(12, Crystals(40)), Wave(15, Crystals(60)),
        Wave(16, Gold(1500)), Wave(18, Crystals(80)), Wave(20, Crystals(40)), Wave(23, Crystals(80)), Wave(24, Gold(3000)), Wave(27, Crystals(100)),
        Wave(29, Crystals(80)), Wave(32, Crystals(120)), Wave(33, Gold(5000)), Wave(35, Crystals(120)), Wave(38, Crystals(150)), Wave(40, Crystals(100)),
        Wave(43, Crystals(150)), Wave(46, Crystals(150)), Wave(47, Gold(8000)), Wave(50, Crystals(100)),
    ];

    private static WaveProgressReward Wave(int wave, CurrencyAmount amount) => new() { Name = $"WaveReward{wave:00}", MinWaveToUnlock = wave, Currency = amount };

    private static CurrencyAmount Gold(int amount) => new(CurrencyType.Gold, amount);

    private static CurrencyAmount Crystals(int amount) => new(CurrencyType.Crystal, amount);
}
