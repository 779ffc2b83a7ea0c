namespace Engine.Platform;

/// <summary>How writing the preferences went.</summary>
public enum SavingResult
{
    Saved,

    /// <summary>There was no room left but what had been kept in reserve.</summary>
    SavedFromReserve,

    DiskFull,

    /// <summary>The disk refused for another reason: the folder may be read-only.</summary>
    Refused,
}
