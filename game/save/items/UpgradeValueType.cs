/// <summary>The unit of an upgradable value.</summary>
public enum UpgradeValueType
{
    Flat = 0,
    Percentage = 1,
    Minutes = 2,
    FlatValuePerSecond = 3,
}
