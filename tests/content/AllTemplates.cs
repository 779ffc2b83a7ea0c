using System.Reflection;

namespace Tests.Content;

/// <summary>All templates of the game: static properties, those of the catalogue, and those that other templates refer to.</summary>
public static class AllTemplates
{
    private const BindingFlags Own = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly FieldInfo s_build = typeof(Template).GetField("_build", Own | BindingFlags.Instance)!;

    /// <summary>Templates by id. A list has several elements if different templates have the same id.</summary>
    public static IReadOnlyDictionary<string, List<Template>> ById { get; } = Find();

    private static SortedDictionary<string, List<Template>> Find()
    {
        using var game = new HeadlessGame();
        var found = new SortedDictionary<string, List<Template>>(StringComparer.Ordinal);
        var waiting = new Queue<Template>(Offered().Append(Catalogue.Create()).SelectMany(Leaves).OfType<Template>());
        while (waiting.TryDequeue(out Template? template))
        {
            if (!found.TryGetValue(template.Id, out List<Template>? namesakes))
                found[template.Id] = namesakes = [];
            if (namesakes.Any(known => AreAlike(known, template)))
                continue;
            namesakes.Add(template);
            foreach (Template named in Leaves(template.Sample).OfType<Template>())
                waiting.Enqueue(named);
        }
        return found;
    }

    private static IEnumerable<object?> Offered() =>
        from type in typeof(Catalogue).Assembly.GetExportedTypes()
        where !type.ContainsGenericParameters
        from property in type.GetProperties(BindingFlags.Public | BindingFlags.Static | BindingFlags.DeclaredOnly)
        where property.PropertyType == typeof(Template) || property.PropertyType.IsAssignableTo(typeof(IEnumerable<Template>))
        select property.GetValue(null);

    /// <summary>True if both are built by the same method with the same values, or if their samples are equal.</summary>
    private static bool AreAlike(Template one, Template other) =>
        Leaves(s_build.GetValue(one)).SequenceEqual(Leaves(s_build.GetValue(other))) || Leaves(one.Sample).SequenceEqual(Leaves(other.Sample));

    /// <summary>The numbers, texts, methods, models and templates that can be reached from an object.</summary>
    private static List<object> Leaves(object? root)
    {
        var leaves = new List<object>();
        var seen = new HashSet<object>(ReferenceEqualityComparer.Instance);
        var waiting = new Stack<object?>([root]);
        while (waiting.TryPop(out object? next))
        {
            if (next is null or Pointer or MemberInfo or Game or Scene || (next is not string && !seen.Add(next)))
                continue;
            if (next is Template or string or Enum or Mesh or Rig || next.GetType().IsPrimitive)
            {
                leaves.Add(next);
                continue;
            }
            if (next is Delegate method)
                leaves.Add(method.Method);
            foreach (object? part in Parts(next))
                waiting.Push(part);
        }
        return leaves;
    }

    private static IEnumerable<object?> Parts(object whole) => whole switch
    {
        Delegate method => [method.Target],
        Array array => array.Cast<object?>(),
        _ => Fields(whole.GetType()).Where(field => field.DeclaringType != typeof(EngineObject)).Select(field => field.GetValue(whole)),
    };

    private static IEnumerable<FieldInfo> Fields(Type? type) => type is null ? [] : type.GetFields(Own | BindingFlags.Instance).Concat(Fields(type.BaseType));
}
