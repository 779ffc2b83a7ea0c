/// <summary>Shortens the cool-down of skills: its values are negative.</summary>
public sealed class ShopLaboratory : ShopBuildingboostableBase
{
    /// <summary>A fraction, unlike the bonus of the other buildings.</summary>
    public float CurrentBonusStatPercentage => CalculateStat(CurrentLevel, IsBoostActive);

    public float CurrentBaseStatPercentage => CalculateStat(CurrentLevel, false);

    protected override IObservableProperty<DateTime> BoosterExpirationTime => BoostTimes.LaboratoryBoostExpiration;

    protected override StatType StatType => StatType.Cooldown;
}
