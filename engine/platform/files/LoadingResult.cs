namespace Engine.Platform;

/// <summary>Result of loading the preferences.</summary>
public enum LoadingResult
{
    /// <summary>Everything was loaded, or there is nothing yet.</summary>
    Fine,

    /// <summary>The latest state was damaged, so the previous one was loaded.</summary>
    TookOlder,

    /// <summary>No state could be read.</summary>
    LostAll,
}
