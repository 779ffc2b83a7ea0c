public static class UpgradeValueTypeExtensions
{
    /// <summary>What stands behind the number.</summary>
    public static string GetDescFormatItem(this UpgradeValueType valueType) => FormatItemAttribute.Of(valueType) ?? "";
}
