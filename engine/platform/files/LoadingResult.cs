namespace Engine.Platform;

/// <summary>What was found of the preferences at the start.</summary>
public enum LoadingResult
{
    /// <summary>All, or nothing because there is nothing yet.</summary>
    Fine,

    /// <summary>The last state was damaged. The one before it goes on.</summary>
    TookOlder,

    /// <summary>No state could be read.</summary>
    LostAll,
}
