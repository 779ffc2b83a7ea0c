/// <summary>Unit of an upgradable value.</summary>
public enum UpgradeValueType
{
    Flat = 0,

    [FormatItem("%")]
    Percentage = 1,

    [FormatItem(" min")]
    Minutes = 2,

    [FormatItem("/s")]
    FlatValuePerSecond = 3,
}
