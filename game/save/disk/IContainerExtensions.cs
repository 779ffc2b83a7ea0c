using static Orvane.Core.Storage.ITreeElementExtensionsUtils;

namespace Orvane.Core.Storage;

public static class IContainerExtensions
{
    /// <summary>Excludes everything below from exports, and children that are added later also from the save.</summary>
    public static T WithSkipStorageForAllContainerTag<T>(this T element) where T : PropertiesContainer? =>
        element.WithTag(TreeElementsTags.SkipStorage_Container);

    /// <summary>Excludes everything below from exports.</summary>
    public static T WithSkipCloudStorageForAllContainerTag<T>(this T element) where T : PropertiesContainer? =>
        element.WithTag(TreeElementsTags.SkipCloudStorage_Container);

    public static bool HasSkipStorageForAllContainerHag(this IContainer? element) =>
        (element as ITreeElement).HasTag(TreeElementsTags.SkipStorage_Container);

    public static bool HasSkipCloudStorageForAllContainerTag(this IContainer? element) =>
        element.HasSkipStorageForAllContainerHag() || (element as ITreeElement).HasTag(TreeElementsTags.SkipCloudStorage_Container);
}
