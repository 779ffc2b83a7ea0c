/// <summary>A building that gives a bonus in percent, and more of it while a boost runs.</summary>
public abstract class ShopBuildingboostableBase : ShopBuilding
{
    public float StatBase { get; init; } = 10;
    public float StatGrowth { get; init; } = 1;
    public float BoostStatBonus { get; init; } = 10;
    public TimeSpan ActivationDuration { get; init; } = new(0, 59, 59);

    /// <summary>In crystals.</summary>
    public int ActivationCost { get; init; } = 10;

    /// <summary>Holds the names in braces still.</summary>
    public string BoostDescriptionTemplate { get; set; } = "";
}
