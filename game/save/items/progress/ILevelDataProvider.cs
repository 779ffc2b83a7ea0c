public interface ILevelDataProvider
{
    LevelData? LevelData { get; }

    /// <summary>Whether the battle is still there, and was given something.</summary>
    bool IsValid { get; }
}
