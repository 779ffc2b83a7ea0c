/// <summary>Makes turrets stronger.</summary>
public sealed class ShopArsenal : ShopBuildingboostableBase
{
    protected override IObservableProperty<DateTime> BoosterExpirationTime => BoostTimes.weaponBoostExpiration;

    protected override StatType StatType => StatType.DamagePercent;

    /// <summary>In percent.</summary>
    public float DamageBoost(int level, bool activated) => CalculateStat(level, activated) * 100;
}
