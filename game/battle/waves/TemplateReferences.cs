using System.Reflection;

/// <summary>Finds the templates that copies of a template can create: shots, effects, drops.</summary>
public static class TemplateReferences
{
    /// <summary>The template itself, and all that its components name, however deep.</summary>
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
