/// <summary>Building with a bonus in percent, which is higher during a boost.</summary>
public abstract class ShopBuildingboostableBase : ShopBuilding, IBoostableShopItemData
{
    public float StatBase { get; init; } = 10;
    public float StatGrowth { get; init; } = 1;
    public float BoostStatBonus { get; init; } = 10;
    public TimeSpan ActivationDuration { get; init; } = new(0, 59, 59);
    public int ActivationCost { get; init; } = 10;

    /// <summary>Description of the boost, with names in braces that are not replaced yet.</summary>
    public string BoostDescriptionTemplate { get; set; } = "";

    public int ActivationPrice => ActivationCost;

    /// <summary>Ends with the last full second of the boost.</summary>
    public bool IsBoostActive => RemainingBoostLifetime > 0;

    public int RemainingBoostLifetime => DeviceTimeManager.GetSecondsLeft(BoosterExpirationTime.Value);

    public string BoostDescription => BoostDescriptionTemplate
        .Fill("BONUS", ToStringPercent(BoostStatBonus / 100))
        .Fill("DUR", ToStringInt((int)MathF.Round((float)IBoostableShopItemDataExtensions.LengthOfBoost(ActivationDuration).TotalMinutes)));

    protected static DeviceTimeCache BoostTimes => Storage.PlayerCache.DeviceTimeCache;

    /// <summary>End of the boost in the save.</summary>
    protected abstract IObservableProperty<DateTime> BoosterExpirationTime { get; }

    protected abstract StatType StatType { get; }

    public static string ToStringInt(int value) => ItemText.Yellow($"{value}");

    /// <param name="percentage">Fraction, not percent.</param>
    /// <param name="activated">True: green text. False: yellow text.</param>
    public static string ToStringPercent(float percentage, bool activated = false) =>
        $"<color={(activated ? "green" : "yellow")}>{percentage:0.##%}</color>";

    /// <summary>Returns the bonus as a fraction.</summary>
    public float CalculateStat(int level, bool activated) =>
        (StatBase + (StatGrowth * ClampLevel(level)) + (activated ? BoostStatBonus : 0)) / 100;

    public bool TryActivateBoost(bool useCurrency) => this.TryActivateBoost(BoosterExpirationTime, useCurrency);

    public override string BuildingDescription(int level) => BuildingDescription(level, IsBoostActive);

    public string BuildingDescription(int level, bool isBoosted) =>
        ShopData.Description.Fill("STAT", ToStringPercent(CalculateStat(level, isBoosted), isBoosted));

    protected override IEnumerable<Stat> GetRichStatsInternal(int level, bool boostable)
    {
        float value = CalculateStat(level, boostable) * 100;
        float growth = (CalculateStat(level + 1, false) - CalculateStat(level, false)) * 100;
        yield return new Stat(StatType, value, $"{value:0.##}%", growth, $"{growth:0.##}%");
    }
}
