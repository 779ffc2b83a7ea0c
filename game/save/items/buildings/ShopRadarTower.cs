/// <summary>Lets turrets reach further.</summary>
public sealed class ShopRadarTower : ShopBuildingboostableBase
{
    protected override IObservableProperty<DateTime> BoosterExpirationTime => BoostTimes.radiusBoostExpiration;

    protected override StatType StatType => StatType.Radius;

    /// <summary>In percent.</summary>
    public float RadiusBoost(int level, bool activated) => CalculateStat(level, activated) * 100;
}
