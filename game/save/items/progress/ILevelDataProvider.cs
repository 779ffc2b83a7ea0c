public interface ILevelDataProvider
{
    LevelData? LevelData { get; }

    /// <summary>True if the battle still exists and has level data.</summary>
    bool IsValid { get; }
}
