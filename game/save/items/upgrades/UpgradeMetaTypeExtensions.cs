public static class UpgradeMetaTypeExtensions
{
    /// <summary>The name that stands for the value, in braces, in descriptions.</summary>
    public static string? GetDescFormatItem(this UpgradeMetaType metaType) => FormatItemAttribute.Of(metaType);
}
