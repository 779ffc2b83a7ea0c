namespace Engine.Platform;

/// <summary>Result of loading the preferences.</summary>
public enum LoadingResult
{
    /// <summary>Everything was loaded, or there is nothing yet.</summary>
    Loaded,

    /// <summary>The latest state is damaged. The previous one was loaded.</summary>
    LoadedOlder,

    /// <summary>All states are damaged.</summary>
    LoadedNothing,
}
