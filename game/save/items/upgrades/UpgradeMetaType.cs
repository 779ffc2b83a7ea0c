/// <summary>What a value means, for those that many items have.</summary>
public enum UpgradeMetaType
{
    Custom = 0,

    [FormatItem("DMG")]
    Damage = 1,

    [FormatItem("DUR")]
    Duration = 2,
}
