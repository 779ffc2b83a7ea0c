/// <summary>Highlights values in the texts of items.</summary>
internal static class ItemText
{
    public static string Yellow(string value) => $"<color=yellow>{value}</color>";

    public static string Yellow(float value) => Yellow(value.ToString("G7", null));

    /// <summary>Returns the name of a damage row, with the damage per second. The row's value is the damage per hit.</summary>
    public static string DamageName(float damagePerSecond) => $"Damage per hit (per second: {Yellow($"{damagePerSecond:0}")})";

    /// <summary>Replaces a name in braces by its value.</summary>
    public static string Fill(this string template, string name, string value) => template.Replace($"{{{name}}}", value, StringComparison.Ordinal);
}
