/// <summary>Save paths of all released versions. They must never disappear.</summary>
/// <remarks>No version has been released yet. For each release, add the result of <see cref="KeyRules.PathsOf"/>.</remarks>
internal static class ReleasedPaths
{
    public static readonly string[] All = [];
}
