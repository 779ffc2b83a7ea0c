/// <summary>A level that was made by hand.</summary>
public sealed class Level
{
    /// <summary>The number of the level that it stands for.</summary>
    public required int wave { get; init; }

    /// <summary>In the order in which they come.</summary>
    public required IReadOnlyList<EnemyGroup> groups { get; init; }

    /// <summary>Comes last on every fifth level.</summary>
    public EnemyGroup? bossGroup { get; init; }
}
