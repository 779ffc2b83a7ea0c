using System.Reflection;

/// <summary>Finds all templates that instances of a template can create, such as projectiles and effects.</summary>
public static class TemplateReferences
{
    /// <summary>Returns the template itself and all templates that its components reference, directly or indirectly.</summary>
    public static IReadOnlyCollection<Template> Reachable(Template template)
    {
        HashSet<Template> found = [template];
        Queue<Template> open = new(found);
        while (open.TryDequeue(out Template? next))
        {
            foreach (Template named in next.Sample.AllInChildren<Component>(withInactive: true).SelectMany(ReferencedBy).Where(found.Add))
                open.Enqueue(named);
        }
        return found;
    }

    private static IEnumerable<Template> ReferencedBy(Component component)
    {
        IEnumerable<object?> values = component.GetType().GetProperties().Where(IsAuthored).Select(property => property.GetValue(component));
        return values.SelectMany(value => value switch
        {
            Template template => [template],
            IEnumerable<Template> templates => templates,
            _ => [],
        });
    }

    private static bool IsAuthored(PropertyInfo property) =>
        property.CanWrite && (property.PropertyType == typeof(Template) || typeof(IEnumerable<Template>).IsAssignableFrom(property.PropertyType));
}
