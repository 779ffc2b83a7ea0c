/// <content>Those who dig for it.</content>
public sealed partial class MainBuilding
{
    private const float WorkerInterval = 1;

    private readonly List<Worker> _workers = [];

    /// <summary>One for each of the <see cref="crystals"/>.</summary>
    public IReadOnlyList<Template> workerPrefabs { get; init; } = [];

    public IReadOnlyList<Crystal> crystals { get; init; } = [];
    public float workerMoveSpeed { get; init; } = 3;
    public float workerMineSpeed { get; init; } = 2;

    /// <summary>Where the workers bring what they have dug.</summary>
    public Vector3 workerPoint { get; init; }

    public Vector3 WorkerPoint() => workerPoint;

    /// <summary>A worker delivers. They dig for the eye only: nothing is credited.</summary>
    public void AddCrystal(int amount) { }

    public Crystal? GetRandomCrystal() => crystals.Count == 0 ? null : crystals[Game.Current.Random.Range(0, crystals.Count)];

    public void SpawnWorker(int crystal)
    {
        Worker worker = workerPrefabs[crystal].Instantiate(Position.WithY(GroundPlane.Height), Quaternion.Identity).Get<Worker>()!;
        worker.Init(this, workerMoveSpeed, workerMineSpeed, crystals[crystal]);
        _workers.Add(worker);
    }

    /// <summary>Sends all of them out, one after the other.</summary>
    public IEnumerator<Wait> SpawnWorkers()
    {
        for (int i = 0; i < workerPrefabs.Count; i++)
        {
            yield return Wait.Seconds(WorkerInterval);
            SpawnWorker(i);
        }
    }
}
