/// <summary>The enemy groups that <see cref="TestEnemySpawner"/> offers.</summary>
public sealed class TestGroupData
{
    public required IReadOnlyList<EnemyGroup> testGroups { get; init; }
}
