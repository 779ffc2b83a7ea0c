/// <summary>Path of an <see cref="Enemy"/>. The field has no obstacles, so every path is a straight line.</summary>
public sealed class EnemyPath : Component
{
    private const float ArrivalDistance = 0.1f;

    private Vector3[] _locations = [];
    private int _locationCounter;

    public bool hasPath { get; private set; }

    /// <summary>Next waypoint of the path.</summary>
    public Vector3 nextLocation { get; private set; }

    /// <summary>Places the enemy at the start of a new path.</summary>
    public void GetPath(Vector3 from, Vector3 to)
    {
        Transform.Position = from;
        _locations = [from, to];
        _locationCounter = 0;
        nextLocation = from;
        hasPath = true;
    }

    /// <summary>Turns to the next waypoint, or stops at the end of the path.</summary>
    public void NextDestination()
    {
        Enemy enemy = Object.Get<Enemy>()!;
        if (++_locationCounter < _locations.Length)
        {
            nextLocation = _locations[_locationCounter];
            enemy.FacePosition(nextLocation);
        }
        else
        {
            hasPath = false;
            enemy.Dance();
        }
    }

    public bool DestinationReached(Vector3 point) => Vector3.Distance(Transform.Position, point) < ArrivalDistance;
}
