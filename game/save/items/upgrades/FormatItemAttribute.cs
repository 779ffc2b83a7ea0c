using System.Reflection;

/// <summary>Short text for an enum member, such as a unit or the name of a value in descriptions.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class FormatItemAttribute(string formatItem) : Attribute
{
    public string FormatItem { get; } = formatItem;

    /// <summary>Returns the format of an enum member, or null.</summary>
    public static string? Of<T>(T member) where T : struct, Enum => Items<T>.All.GetValueOrDefault(member);

    private static class Items<T> where T : struct, Enum
    {
        public static readonly Dictionary<T, string?> All = Enum.GetValues<T>().ToDictionary(
            member => member,
            member => typeof(T).GetField(member.ToString())!.GetCustomAttribute<FormatItemAttribute>()?.FormatItem);
    }
}
