/// <summary>Names of stats, and highlighted values in the texts of items.</summary>
internal static class ItemText
{
    public const string DamagePerHit = "Damage per hit";

    /// <summary>Name of the figure that turrets, squads and main guns can be compared by.</summary>
    public const string DamagePerSecond = "Damage per second in a crowd";

    public static string Yellow(string value) => $"<color=yellow>{value}</color>";

    public static string Yellow(float value) => Yellow(value.ToString("G7", null));

    /// <summary>Replaces a name in braces by its value.</summary>
    public static string Fill(this string template, string name, string value) => template.Replace($"{{{name}}}", value, StringComparison.Ordinal);
}
