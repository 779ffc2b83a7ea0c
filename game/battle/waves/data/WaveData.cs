/// <summary>Groups, levels and spawn rules for all battles of the game.</summary>
public sealed class WaveData
{
    private const int GroupsElsewhere = 30;

    /// <summary>Seconds of game time, like <see cref="delayBetweenGroups"/>.</summary>
    public float delayBeforeFirstGroup { get; init; }

    public float delayBetweenGroups { get; init; }

    /// <summary>Announces the first group.</summary>
    public AudioEvent? StartSfx { get; init; }

    /// <summary>Max number of times that a level uses the same group, until all groups have reached it.</summary>
    public int maxDuplicatedGroups { get; init; }

    /// <summary>Number of living enemies at which the next group waits.</summary>
    public int enemyCap { get; init; }

    public IReadOnlyList<Level> customWaves { get; init; } = [];
    public IReadOnlyList<GroupRange> groupRanges { get; init; } = [];
    public IReadOnlyList<EnemyGroup> normalGroups { get; init; } = [];

    /// <summary>Boss groups for every fifth level.</summary>
    public IReadOnlyList<EnemyGroup> bossGroups { get; init; } = [];

    public IEnumerable<EnemyGroup> AllGroups => [.. customWaves.SelectMany(wave => wave.groups), .. normalGroups, .. bossGroups, .. customWaves.Select(wave => wave.bossGroup).OfType<EnemyGroup>()];

    public int GetAmountOfGroups(double level)
    {
        foreach (GroupRange range in groupRanges)
        {
            if (range.fromLevel <= level && level <= range.toLevel)
                return range.AmountOfGroups;
        }
        return GroupsElsewhere;
    }

    public bool IsCustomLevel(int level) => GetCustomLevel(level) is not null;

    public Level? GetCustomLevel(int level) => customWaves.FirstOrDefault(custom => custom.wave == level);
}
