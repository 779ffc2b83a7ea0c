/// <summary>Makes skills stronger.</summary>
public sealed class ShopSynthesisCenter : ShopBuildingboostableBase
{
    protected override IObservableProperty<DateTime> BoosterExpirationTime => BoostTimes.skillBoostExpiration;

    protected override StatType StatType => StatType.DamagePercent;

    /// <summary>In percent.</summary>
    public float DamageBoost(int level, bool activated) => CalculateStat(level, activated) * 100;
}
