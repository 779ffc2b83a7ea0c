/// <content>How it can be sent along a way. The field has no obstacles: every way is a straight line.</content>
public abstract partial class Enemy
{
    private const float Near = 0.1f;

    private Vector3[] _locations = [];
    private int _locationCounter;

    public bool hasPath { get; private set; }

    /// <summary>Its next corner.</summary>
    public Vector3 nextLocation { get; private set; }

    /// <summary>Puts it at the beginning of the way.</summary>
    public void GetPath(Vector3 from, Vector3 to)
    {
        Transform.Position = from;
        _locations = [from, to];
        (_locationCounter, nextLocation, hasPath) = (0, from, true);
    }

    /// <summary>Turns to the next corner. At the end of the way it stands still.</summary>
    public void NextDestination()
    {
        if (++_locationCounter < _locations.Length)
        {
            nextLocation = _locations[_locationCounter];
            FacePosition(nextLocation, FacingOf(nextLocation));
        }
        else
        {
            hasPath = false;
            Idle();
        }
    }

    public bool DestinationReached(Vector3 point) => Vector3.Distance(Position, point) < Near;
}
