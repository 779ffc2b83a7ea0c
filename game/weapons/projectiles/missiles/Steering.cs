/// <summary>Movement of guided rockets: straight on, around a curve, then to the target. They turn faster the longer they fly.</summary>
public sealed class Steering
{
    private const float MaxStep = 1, ArrivalDistance = 2, SidewaysDistance = 5, IncrementPeriod = 0.1f;

    private Vector3? _bend;                 // second point of the path; null once it is the destination
    private double _timeToIncrement;

    /// <summary>Turn speed in radians per second.</summary>
    public float RotateSpeed { get; set; } = 5;

    public Vector3 Destination { get; set; }

    /// <summary>True after the curve. The owner then sets the destination.</summary>
    public bool IsHoming { get; private set; }

    /// <summary>Returns a random horizontal offset of at most <paramref name="max"/> on each axis.</summary>
    public static Vector3 Scatter(float max) => new(Game.Current.Random.Range(-max, max), 0, Game.Current.Random.Range(-max, max));

    /// <summary>Sets the first two points of the path: straight ahead, then further ahead and randomly to the left, to the right or straight on.</summary>
    public void Launch(Transform rocket, float straight, float curved)
    {
        Destination = rocket.Position + (rocket.Forward * straight);
        _bend = Destination + (rocket.Forward * curved) + (rocket.Right * (SidewaysDistance * Game.Current.Random.Range(-1, 2)));
        (IsHoming, _timeToIncrement) = (false, 0);
    }

    /// <summary>Increases the turn speed ten times per second, by the given radians per second.</summary>
    public void IncreaseRotateSpeed(float increment)
    {
        Clock clock = Game.Current.Clock;
        if (!clock.HasReached(_timeToIncrement))
            return;
        RotateSpeed += increment;
        _timeToIncrement = clock.Now + IncrementPeriod;
    }

    /// <summary>Moves forward by one physics step and turns towards the destination.</summary>
    public void MoveForward(Transform rocket, float speed)
    {
        float seconds = Game.Current.Clock.Delta;
        rocket.Position += rocket.Forward * MathF.Min(speed * seconds, MaxStep);
        rocket.TurnTowards(Destination - rocket.Position, RotateSpeed * seconds);
    }

    public bool HasArrived(Transform rocket, float within = ArrivalDistance) => Vector3.Distance(rocket.Position, Destination) < within;

    public void NextDestination()
    {
        IsHoming = _bend is null;
        Destination = _bend ?? Destination;
        _bend = null;
    }
}
