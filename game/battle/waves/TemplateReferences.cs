using System.Reflection;

/// <summary>Finds what copies of a template will make copies of: their shots, their effects, what they drop.</summary>
public static class TemplateReferences
{
    /// <summary>The template itself, and all that its components name, however deep.</summary>
    public static IReadOnlyCollection<Template> Reachable(Template template)
    {
        HashSet<Template> found = [template];
        Queue<Template> open = new(found);
        while (open.TryDequeue(out Template? next))
        {
            foreach (Template named in next.Sample.AllInChildren<Component>(withInactive: true).SelectMany(NamedBy).Where(found.Add))
                open.Enqueue(named);
        }
        return found;
    }

    private static IEnumerable<Template> NamedBy(Component component)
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
