using System.Diagnostics.CodeAnalysis;

namespace Orvane.Core.Inventory.ObservablePropertiesTree;

public static class IContainerExtensions
{
    /// <summary>Returns all nodes of type <typeparamref name="T"/> below the container. Parents come before their children.</summary>
    public static IEnumerable<T> Query<T>(this IContainer container)
    {
        // Copied, because the caller may add children during the enumeration, such as a planet.
        foreach (ITreeElement child in container.Properties.Values.ToArray())
        {
            if (child is T found)
                yield return found;
            if (child is not IContainer inner)
                continue;
            foreach (T below in inner.Query<T>())
                yield return below;
        }
    }

    public static IEnumerable<T> ShallowQuery<T>(this IContainer container) => container.Properties.Values.OfType<T>();

    /// <summary>Finds the nearest parent of type <typeparamref name="T"/>, with the given key if there is one.</summary>
    public static bool TryFindParent<T>(this ITreeElement element, [NotNullWhen(true)] out T? found, string? key = null) where T : class
    {
        for (ITreeElement? parent = element.Parent; parent is not null; parent = parent.Parent)
        {
            if (parent is T match && (key is null || parent.Key == key))
            {
                found = match;
                return true;
            }
        }
        found = null;
        return false;
    }
}
