/// <summary>Walkers on a square field, filed by where they are, and the cell that holds the most of them.</summary>
public sealed class Crowd : Component
{
    public const float CellSize = 15;

    private const float FilingInterval = 0.1f;

    private readonly List<CrowdWalker> _walkers = [];
    private readonly MultiQuadrantMap<CrowdWalker> _map = new(CellSize, _ => []);
    private double _nextFiling;

    public required int Size { get; init; }

    /// <summary>Half the length of the field's side.</summary>
    public required float Reach { get; init; }

    public IReadOnlyList<CrowdWalker> Walkers => _walkers;

    /// <summary>The box of the fullest cell.</summary>
    public Bounds FullestCell { get; private set; }

    public int FullestCount { get; private set; }

    /// <summary>All cells together.</summary>
    public int Filed { get; private set; }

    protected override void OnCreated()
    {
        for (int i = 0; i < Size; i++)
            Object.AddChild("Walker", o => _walkers.Add(o.Add(new CrowdWalker { Reach = Reach })));
        File();
    }

    protected override void OnUpdate()
    {
        if (!Clock.HasReached(_nextFiling))
            return;
        _nextFiling = Clock.Now + FilingInterval;
        File();
    }

    private void File()
    {
        foreach (CrowdWalker walker in _walkers)
            _map.AddOrUpdateItem(walker.Transform.Position, walker);

        (Filed, FullestCount) = (0, 0);
        _map.ForEachCellInRange(new Bounds(Vector3.Zero, new(Reach, 0, Reach)), Count);
    }

    private void Count(Vector3 cell)
    {
        int count = _map[cell].Count;
        Filed += count;
        if (count > FullestCount)
            (FullestCount, FullestCell) = (count, new Bounds(cell, new(CellSize / 2)));
    }
}
