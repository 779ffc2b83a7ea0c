using System.Diagnostics.CodeAnalysis;

namespace Orvane.Core.Inventory.ObservablePropertiesTree;

public static class IContainerExtensions
{
    /// <summary>All that lies below and is a <typeparamref name="T"/>: a node comes before its own children.</summary>
    public static IEnumerable<T> Query<T>(this IContainer container)
    {
        // A copy: whoever reads the result may add children, a planet for example.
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

    /// <summary>The nearest node above that is a <typeparamref name="T"/> and, when a key is given, has that key.</summary>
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
