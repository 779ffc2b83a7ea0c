/// <summary>Building that increases the damage of turrets.</summary>
public sealed class ShopArsenal : ShopBuildingboostableBase
{
    protected override IObservableProperty<DateTime> BoosterExpirationTime => BoostTimes.weaponBoostExpiration;

    protected override StatType StatType => StatType.DamagePercent;

    /// <summary>Returns the increase in percent.</summary>
    public float DamageBoost(int level, bool activated) => CalculateStat(level, activated) * 100;
}
