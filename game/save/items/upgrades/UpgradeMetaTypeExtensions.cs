public static class UpgradeMetaTypeExtensions
{
    /// <summary>Returns the name of the value in descriptions, or null.</summary>
    public static string? GetDescFormatItem(this UpgradeMetaType metaType) => FormatItemAttribute.Of(metaType);
}
