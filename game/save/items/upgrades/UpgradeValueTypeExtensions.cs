public static class UpgradeValueTypeExtensions
{
    /// <summary>Returns the text of the unit, which follows the number.</summary>
    public static string GetDescFormatItem(this UpgradeValueType valueType) => FormatItemAttribute.Of(valueType) ?? "";
}
