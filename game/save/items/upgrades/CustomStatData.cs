/// <summary>Defines whether and how a value is displayed as a stat of the item.</summary>
public sealed class CustomStatData : ITCustomDataLabel
{
    public bool DisplayStat { get; init; }
    public StatType StatType { get; init; }

    public string Label => "Stats:";
}
