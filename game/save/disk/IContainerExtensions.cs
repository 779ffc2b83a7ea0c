using static Orvane.Core.Storage.ITreeElementExtensionsUtils;

namespace Orvane.Core.Storage;

public static class IContainerExtensions
{
    /// <summary>What is added to it later is not saved, and nothing below it is exported.</summary>
    public static T WithSkipStorageForAllContainerTag<T>(this T element) where T : PropertiesContainer? =>
        element.WithTag(TreeElementsTags.SkipStorage_Container);

    /// <summary>Nothing below it is exported.</summary>
    public static T WithSkipCloudStorageForAllContainerTag<T>(this T element) where T : PropertiesContainer? =>
        element.WithTag(TreeElementsTags.SkipCloudStorage_Container);

    public static bool HasSkipStorageForAllContainerHag(this IContainer? element) =>
        (element as ITreeElement).HasTag(TreeElementsTags.SkipStorage_Container);

    public static bool HasSkipCloudStorageForAllContainerTag(this IContainer? element) =>
        element.HasSkipStorageForAllContainerHag() || (element as ITreeElement).HasTag(TreeElementsTags.SkipCloudStorage_Container);
}
