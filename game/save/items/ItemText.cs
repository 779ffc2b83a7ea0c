/// <summary>How values stand out in the items' texts.</summary>
internal static class ItemText
{
    public static string Yellow(string value) => $"<color=yellow>{value}</color>";

    public static string Yellow(float value) => Yellow(value.ToString("G7", null));

    /// <summary>Puts a value in the place of its name in braces.</summary>
    public static string Fill(this string template, string name, string value) => template.Replace($"{{{name}}}", value, StringComparison.Ordinal);
}
