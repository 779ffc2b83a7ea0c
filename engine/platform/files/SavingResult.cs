namespace Engine.Platform;

/// <summary>Result of writing the preferences.</summary>
public enum SavingResult
{
    Saved,

    /// <summary>The disk was full, so the reserved space was used.</summary>
    SavedFromReserve,

    DiskFull,

    /// <summary>The disk refused for another reason, for example because the folder is read-only.</summary>
    Refused,
}
