using static Orvane.Core.Storage.ITreeElementExtensionsUtils;

namespace Orvane.Core.Storage;

public static class IObservablePropertyExtensions
{
    /// <summary>Excludes the property from the save and from exports.</summary>
    public static T WithSkipStorageTag<T>(this T element) where T : IObservableProperty? => element.WithTag(TreeElementsTags.SkipStorage);

    /// <summary>Excludes the property from exports, but not from the save.</summary>
    public static T WithSkipCloudStorageTag<T>(this T element) where T : IObservableProperty? => element.WithTag(TreeElementsTags.SkipCloudStorage);

    public static bool HasSkipStorageTag(this IObservableProperty? element) => element.HasTag(TreeElementsTags.SkipStorage);

    public static bool HasSkipCloudStorageTag(this IObservableProperty? element) =>
        element.HasSkipStorageTag() || element.HasTag(TreeElementsTags.SkipCloudStorage);
}
