/// <summary>Where the saves of all versions that players have keep things. None of these places ever disappears.</summary>
/// <remarks>No version is out yet. With each one, add what <see cref="KeyRules.PathsOf"/> gives for its catalogue.</remarks>
internal static class ReleasedPaths
{
    public static readonly string[] All = [];
}
