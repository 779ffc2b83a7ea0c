/// <summary>Building that increases the max mana.</summary>
public sealed class ShopEnergyStorage : ShopBuildingboostableBase
{
    protected override IObservableProperty<DateTime> BoosterExpirationTime => BoostTimes.manaBoostExpiration;

    protected override StatType StatType => StatType.ManaPercent;

    /// <summary>Returns the increase in percent.</summary>
    public float ManaBoost(int level, bool activated) => CalculateStat(level, activated) * 100;
}
