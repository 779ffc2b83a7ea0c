/// <summary>Everything that the battles of the game are put together from.</summary>
public sealed class WaveData
{
    private const int GroupsElsewhere = 30;

    /// <summary>In seconds of game time, like the other delay.</summary>
    public float delayBeforeFirstGroup { get; init; }

    public float delayBetweenGroups { get; init; }

    /// <summary>How often a level may draw one group before the others have had their turn.</summary>
    public int maxDuplicatedGroups { get; init; }

    /// <summary>While so many live, the next group waits.</summary>
    public int enemyCap { get; init; }

    public IReadOnlyList<Level> customWaves { get; init; } = [];
    public IReadOnlyList<GroupRange> groupRanges { get; init; } = [];
    public IReadOnlyList<EnemyGroup> normalGroups { get; init; } = [];

    /// <summary>For every fifth level.</summary>
    public IReadOnlyList<EnemyGroup> bossGroups { get; init; } = [];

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
