/// <summary>
/// Generates the enemy groups and spawn points of a level from its number. The same number gives the same battle on every
/// machine. Other random numbers of the game are not affected.
/// </summary>
public sealed class LevelGenerator : SceneSingleton<LevelGenerator>
{
    public const int BossEvery = 5;

    private const int MaxDuplicates = 9999;
    private const int Top = 0, Mid = 1, Bot = 2;

    private WaveData _data = null!;

    protected override bool TakesOver => true;

    /// <summary>Spawn boxes in the order top, middle, bottom.</summary>
    public IReadOnlyList<SpawnBox> SpawnBoxes { get; private set; } = [];

    private EnemyGroup[] _levelGroups = [];
    private Vector3[] _levelGroupSpawns = [];

    /// <summary>Returns the groups in spawn order. A boss comes last.</summary>
    public EnemyGroup[] GetLevelGroups() => _levelGroups;

    public Vector3[] GetLevelSpawns() => _levelGroupSpawns;

    public static bool IsBossLevel(double level) => level != 0 && level % BossEvery == 0;

    public void Generate(double level, IReadOnlyList<SpawnBox> spawnBoxes)
    {
        SpawnBoxes = spawnBoxes;
        RandomNumbers random = Game.Current.Random;
        ulong previousState = random.State;
        random.State = (uint)TextHash.Of(string.Create(System.Globalization.CultureInfo.InvariantCulture, $"Level{level:0}seed"));
        try
        {
            List<(EnemyGroup Group, Vector3 Spawn)> groups = Draw(level);
            _levelGroups = [.. groups.Select(entry => entry.Group)];
            _levelGroupSpawns = [.. groups.Select(entry => entry.Spawn)];
        }
        finally
        {
            random.State = previousState;
        }
    }

    /// <summary>Returns the index of a random spawn box that the group allows. A group that allows none gets the middle or bottom one.</summary>
    public static int SelectSpawnBox(EnemyGroup group) => (group.canSpawnTop, group.canSpawnMid, group.canSpawnBot) switch
    {
        (true, true, true) => Game.Current.Random.Range(0, 3),
        (true, true, false) => Game.Current.Random.Range(0, 2),
        (true, false, true) => Game.Current.Random.Range(1, 3) == 1 ? Top : Bot,
        (true, false, false) => Top,
        (false, true, false) => Mid,
        (false, false, true) => Bot,
        _ => Game.Current.Random.Range(1, 3),
    };

    public static Vector3 GetRandomPointInsideCollider(SpawnBox box) => box.RandomPoint();

    /// <summary>Returns a random position for a group.</summary>
    /// <param name="group">The group.</param>
    /// <param name="spawnBoxes">Spawn boxes in the order top, middle, bottom.</param>
    /// <param name="box">Index of the group's spawn box.</param>
    public static Vector3 GetSpawnPoint(EnemyGroup group, IReadOnlyList<SpawnBox> spawnBoxes, int box)
    {
        Vector3 point = GetRandomPointInsideCollider(spawnBoxes[box]);
        if (group.DistanceFromRight is { } distance)
            return point with { X = ScreenManager.Instance!.RightX() - distance };
        Vector3 outwards = box switch { Top => Vector3.UnitZ, Mid => -Vector3.UnitX, _ => -Vector3.UnitZ };
        return point + (outwards * group.spawnOffset);
    }

    protected override void OnFirstFrame() => _data = AssetManager.Instance.GetWaveData();

    private List<(EnemyGroup Group, Vector3 Spawn)> Draw(double level)
    {
        Level? custom = _data.GetCustomLevel((int)level);
        List<(EnemyGroup Group, Vector3 Spawn)> groups = custom is null ? DrawNormalGroups(level) : [.. custom.groups.Select(PlaceGroup)];
        if (custom is null && SettingsManager.Instance.SortByPowerState())
            groups = [.. groups.OrderBy(entry => entry.Group.GroupPower())];

        if (IsBossLevel(level))
            groups.Add(PlaceGroup(custom is null ? PickAny(_data.bossGroups, level) : custom.bossGroup ?? throw new InvalidOperationException($"Level {level} has no boss.")));
        return groups;
    }

    private List<(EnemyGroup Group, Vector3 Spawn)> DrawNormalGroups(double level)
    {
        int maxDuplicatedGroups = Math.Clamp(_data.maxDuplicatedGroups, 1, MaxDuplicates);
        List<EnemyGroup> possibleGroups = AllowedOn(_data.normalGroups, level);
        var drawn = new List<(EnemyGroup Group, Vector3 Spawn)>();
        bool isRefilled = false;
        while (drawn.Count < _data.GetAmountOfGroups(level))
        {
            if (possibleGroups.Count == 0)
            {
                possibleGroups = AllowedOn(_data.normalGroups, level);
                isRefilled = true;      // from now on, groups may repeat without limit
            }
            EnemyGroup group = possibleGroups[Game.Current.Random.Range(0, possibleGroups.Count)];
            drawn.Add(PlaceGroup(group));
            if (!isRefilled && drawn.Count(entry => entry.Group == group) == maxDuplicatedGroups)
                possibleGroups.Remove(group);
        }
        return drawn;
    }

    private (EnemyGroup Group, Vector3 Spawn) PlaceGroup(EnemyGroup group)
    {
        int box = SelectSpawnBox(group);
        return (group, GetSpawnPoint(group, SpawnBoxes, box));
    }

    private static EnemyGroup PickAny(IReadOnlyList<EnemyGroup> groups, double level)
    {
        List<EnemyGroup> allowed = AllowedOn(groups, level);
        return allowed[Game.Current.Random.Range(0, allowed.Count)];
    }

    private static List<EnemyGroup> AllowedOn(IReadOnlyList<EnemyGroup> groups, double level)
    {
        List<EnemyGroup> allowed = [.. groups.Where(group => group.CanSpawnOnLevel(level))];
        return allowed.Count > 0 ? allowed : throw new InvalidOperationException($"No enemy group is allowed on level {level}.");
    }
}
