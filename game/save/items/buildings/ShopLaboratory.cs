/// <summary>Building that reduces the cooldown of skills. Its values are negative.</summary>
public sealed class ShopLaboratory : ShopBuildingboostableBase
{
    /// <summary>Bonus as a fraction, unlike the percentages of other buildings.</summary>
    public float CurrentBonusStatPercentage => CalculateStat(CurrentLevel, IsBoostActive);

    public float CurrentBaseStatPercentage => CalculateStat(CurrentLevel, false);

    protected override IObservableProperty<DateTime> BoosterExpirationTime => BoostTimes.LaboratoryBoostExpiration;

    protected override StatType StatType => StatType.Cooldown;
}
