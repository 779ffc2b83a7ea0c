/// <summary>Building that increases the range of turrets.</summary>
public sealed class ShopRadarTower : ShopBuildingboostableBase
{
    protected override IObservableProperty<DateTime> BoosterExpirationTime => BoostTimes.radiusBoostExpiration;

    protected override StatType StatType => StatType.Radius;

    /// <summary>Returns the increase in percent.</summary>
    public float RadiusBoost(int level, bool activated) => CalculateStat(level, activated) * 100;
}
