using System.Runtime.CompilerServices;

namespace Orvane.Core.Storage;

/// <summary>Tags for nodes of the tree.</summary>
public static class ITreeElementExtensionsUtils
{
    private static readonly ConditionalWeakTable<ITreeElement, HashSet<string>> s_tags = [];

    public static T WithTag<T>(this T element, string tag) where T : ITreeElement?
    {
        if (element is not null)
            s_tags.GetOrCreateValue(element).Add(tag);
        return element;
    }

    public static bool HasTag(this ITreeElement? element, string tag) =>
        element is not null && s_tags.TryGetValue(element, out HashSet<string>? tags) && tags.Contains(tag);

    /// <summary>Tags of nodes. Those for containers apply to everything below.</summary>
    public static class TreeElementsTags
    {
        public const string SkipStorage = "SkipStorage";
        public const string SkipCloudStorage = "SkipCloudStorage";
        public const string SkipStorage_Container = "SkipStorage_Container";
        public const string SkipCloudStorage_Container = "SkipCloudStorage_Container";
    }
}
