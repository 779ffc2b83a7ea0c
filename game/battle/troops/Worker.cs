/// <summary>Leaves the main building, digs at a crystal, and carries what it has dug to the building's drop-off point, again and again.</summary>
/// <remarks>Nothing stands in the way on the field, so its paths are straight lines.</remarks>
public sealed class Worker : Component
{
    private const float ArrivalDistance = 0.3f;

    /// <summary>Distance from the crystal at which the worker digs.</summary>
    public float MineRadius { get; init; } = 2;

    /// <summary>Shown while it carries ore.</summary>
    public SceneObject? CrystalInHand { get; init; }

    /// <summary>Plays while it digs.</summary>
    public Particles? WorkerFX { get; init; }

    public Animator? ani { get; init; }

    private MainBuilding? _mainBuilding;            // null before Init
    private Vector3 _workerPoint;
    private Vector3[] _locations = [];
    private int _locationCounter;
    private bool _hasPath, _leftTheBuilding, _isMining;
    private bool _work = true;

    public Crystal? Crystal { get; private set; }

    /// <summary>Units a second.</summary>
    public float MoveSpeed { get; private set; }

    /// <summary>Seconds of one dig.</summary>
    public float MineSpeed { get; private set; }

    public bool HasOre { get; private set; }

    private Vector3 NextLocation => _locations[_locationCounter];

    public void Init(MainBuilding mainBuilding, float moveSpeed, float mineSpeed, Crystal crystal)
    {
        (_mainBuilding, MoveSpeed, MineSpeed, Crystal) = (mainBuilding, moveSpeed, mineSpeed, crystal);
        _workerPoint = mainBuilding.WorkerPoint();
    }

    /// <summary>Stops the worker after a defeat.</summary>
    public void Defeat() => _work = false;

    public bool InMineRadius() => Crystal.Exists() && Vector3.Distance(Transform.Position, Crystal.Transform.Position) < MineRadius;

    /// <summary>Compares the horizontal distance only.</summary>
    public bool DestinationReached(Vector3 point) => ((point - Transform.Position) with { Y = 0 }).Length() < ArrivalDistance;

    protected override void OnPhysicsStep()
    {
        bool isWalking = _mainBuilding.Exists() && _work && !_isMining && Work(_mainBuilding);
        ani?.SetBool("running", isWalking);
    }

    /// <returns>Whether it walks in this step.</returns>
    private bool Work(MainBuilding building)
    {
        if (!_leftTheBuilding && !LeaveBuilding(building))
            return true;
        if (HasOre && DestinationReached(_workerPoint))
        {
            LeaveCrystals(building);
            return false;
        }
        if (!HasOre && !Crystal.Exists())
        {
            Crystal = building.GetRandomCrystal();
            return false;
        }
        if (!HasOre && InMineRadius())
        {
            StartRoutine(MineOre());
            return false;
        }
        if (!_hasPath)
            GetPath(HasOre ? _workerPoint : Crystal!.Transform.Position);
        else if (DestinationReached(NextLocation))
            NextDestination();
        else
            StepTowards(NextLocation);
        return true;
    }

    /// <summary>Walks out of the building. The first position outside becomes the drop-off point.</summary>
    private bool LeaveBuilding(MainBuilding building)
    {
        Vector3 position = Transform.Position;
        _leftTheBuilding = ((position - building.Position) with { Y = 0 }).Length() >= building.structureRadius || DestinationReached(_workerPoint);
        if (_leftTheBuilding)
            _workerPoint = position;
        else
            StepTowards(_workerPoint);
        return _leftTheBuilding;
    }

    private void GetPath(Vector3 to)
    {
        _locations = [Transform.Position, to];
        _locationCounter = 0;
        _hasPath = true;
    }

    private void NextDestination()
    {
        _hasPath = _locationCounter + 1 < _locations.Length;
        if (!_hasPath)
            return;
        _locationCounter++;
        FacePosition(NextLocation);
    }

    private IEnumerator<Wait> MineOre()
    {
        _isMining = true;
        WorkerFX?.Play();
        yield return Wait.Seconds(MineSpeed);
        WorkerFX?.Stop();
        CrystalInHand?.SetActive(true);
        HasOre = true;
        _hasPath = _isMining = false;
    }

    private void LeaveCrystals(MainBuilding building)
    {
        building.AddCrystal(1);
        CrystalInHand?.SetActive(false);
        HasOre = _hasPath = false;
    }

    private void FacePosition(Vector3 point) => Transform.LookAt(point with { Y = Transform.Position.Y });

    private void StepTowards(Vector3 point) => Transform.Position = Transform.Position.MoveTowards(point, MoveSpeed * Clock.Delta);
}
