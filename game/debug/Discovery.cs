using System.Reflection;

/// <summary>Finds classes and templates, so that no list of them is needed.</summary>
public static class Discovery
{
    /// <summary>All kinds of enemies, also those that no wave uses yet: public static properties whose template's id begins with "enemy/".</summary>
    public static IReadOnlyList<Template> Enemies =>
        [.. typeof(Enemy).Assembly.GetExportedTypes().Where(type => type.Namespace is null && !type.ContainsGenericParameters)
            .SelectMany(type => type.GetProperties(BindingFlags.Public | BindingFlags.Static | BindingFlags.DeclaredOnly))
            .Where(property => property.PropertyType == typeof(Template))
            .Select(property => (Template)property.GetValue(null)!)
            .Where(template => template.Id.StartsWith("enemy/", StringComparison.Ordinal))];

    public static IReadOnlyList<T> MakeAll<T>() =>
        [.. typeof(Discovery).Assembly.GetTypes()
            .Where(type => !type.IsAbstract && type.IsAssignableTo(typeof(T)))
            .OrderBy(type => type.Name, StringComparer.Ordinal)
            .Select(type => (T)Activator.CreateInstance(type)!)];

    public static T Find<T>(IReadOnlyList<T> all, string name, string ending) where T : class
    {
        return all.FirstOrDefault(one => ShortName(one).Equals(Shorten(name.Replace("-", "")), StringComparison.OrdinalIgnoreCase))
            ?? throw new UsageException($"{(name.Length == 0 ? "A name is missing." : $"There is no \"{name}\".")} Known are: {string.Join(", ", all.Select(ShortName))}.");

        string ShortName(T one) => Shorten(one.GetType().Name);
        string Shorten(string full) => full.Length > ending.Length && full.EndsWith(ending, StringComparison.OrdinalIgnoreCase) ? full[..^ending.Length] : full;
    }
}
