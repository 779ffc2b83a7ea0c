/// <summary>Whether an upgradable value is shown as a row of the item's panel, and as which.</summary>
public sealed class CustomStatData : ITCustomDataLabel
{
    public bool DisplayStat { get; init; }
    public StatType StatType { get; init; }

    public string Label => "Stats:";
}
