/// <content>Workers that mine crystals.</content>
public sealed partial class MainBuilding
{
    private const float WorkerInterval = 1;

    private readonly List<Worker> _workers = [];

    /// <summary>One template per entry of <see cref="crystals"/>.</summary>
    public IReadOnlyList<Template> workerPrefabs { get; init; } = [];

    public IReadOnlyList<Crystal> crystals { get; init; } = [];
    public float workerMoveSpeed { get; init; } = 3;
    public float workerMineSpeed { get; init; } = 2;

    /// <summary>Position towards which workers leave the building. They deliver crystals where they have come out.</summary>
    public Vector3 workerPoint { get; init; }

    public Vector3 WorkerPoint() => workerPoint;

    /// <summary>Called when a worker delivers crystals. Does nothing: workers are decoration.</summary>
    public void AddCrystal(int amount) { }

    public Crystal? GetRandomCrystal() => crystals.Count == 0 ? null : crystals[Game.Current.Random.Range(0, crystals.Count)];

    public void SpawnWorker(int crystal)
    {
        Worker worker = workerPrefabs[crystal].Instantiate(Position.WithY(GroundPlane.Height), Quaternion.Identity).Get<Worker>()!;
        worker.Init(this, workerMoveSpeed, workerMineSpeed, crystals[crystal]);
        _workers.Add(worker);
    }

    /// <summary>Spawns all workers, one per second.</summary>
    public IEnumerator<Wait> SpawnWorkers()
    {
        for (int i = 0; i < workerPrefabs.Count; i++)
        {
            yield return Wait.Seconds(WorkerInterval);
            SpawnWorker(i);
        }
    }
}
