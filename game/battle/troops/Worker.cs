/// <summary>Repeatedly walks from the main building to a crystal, mines it, and carries the ore to the building's delivery point.</summary>
/// <remarks>The field has no obstacles, so all paths are straight lines.</remarks>
public sealed class Worker : Component
{
    private const float ArrivalDistance = 0.3f;

    /// <summary>Distance from the crystal at which the worker starts to mine.</summary>
    public float MineRadius { get; init; } = 2;

    /// <summary>Visible while the worker carries ore.</summary>
    public SceneObject? CrystalInHand { get; init; }

    /// <summary>Plays while the worker mines.</summary>
    public Particles? WorkerFX { get; init; }

    public Animator? ani { get; init; }

    private MainBuilding? _mainBuilding;            // null before Init
    private Vector3 _workerPoint;
    private Vector3[] _locations = [];
    private int _locationCounter;
    private bool _hasPath, _leftTheBuilding, _isMining;
    private bool _work = true;

    public Crystal? Crystal { get; private set; }

    /// <summary>Speed in units per second.</summary>
    public float MoveSpeed { get; private set; }

    /// <summary>Duration of one mining action in seconds.</summary>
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

    /// <summary>Returns whether the worker has reached a point, ignoring height.</summary>
    public bool DestinationReached(Vector3 point) => ((point - Transform.Position) with { Y = 0 }).Length() < ArrivalDistance;

    protected override void OnPhysicsStep()
    {
        bool isWalking = _mainBuilding.Exists() && _work && !_isMining && Work(_mainBuilding);
        ani?.SetBool("running", isWalking);
    }

    /// <returns>True if the worker walks in this step.</returns>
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

    /// <summary>Walks out of the building. The first position outside becomes the delivery point.</summary>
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
