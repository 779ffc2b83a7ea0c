/// <summary>Meaning of values that many items share.</summary>
public enum UpgradeMetaType
{
    Custom = 0,

    [FormatItem("DMG")]
    Damage = 1,

    [FormatItem("DUR")]
    Duration = 2,
}
