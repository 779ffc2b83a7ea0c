/// <summary>Manually authored level.</summary>
public sealed class Level
{
    /// <summary>Number of the level that it replaces.</summary>
    public required int wave { get; init; }

    /// <summary>Groups in spawn order.</summary>
    public required IReadOnlyList<EnemyGroup> groups { get; init; }

    /// <summary>Spawns last on every fifth level.</summary>
    public EnemyGroup? bossGroup { get; init; }
}
