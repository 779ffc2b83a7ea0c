/// <summary>Building that increases the damage of skills.</summary>
public sealed class ShopSynthesisCenter : ShopBuildingboostableBase
{
    protected override IObservableProperty<DateTime> BoosterExpirationTime => BoostTimes.skillBoostExpiration;

    protected override StatType StatType => StatType.DamagePercent;

    /// <summary>Returns the increase in percent.</summary>
    public float DamageBoost(int level, bool activated) => CalculateStat(level, activated) * 100;
}
