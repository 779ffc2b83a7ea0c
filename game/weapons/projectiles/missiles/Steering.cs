/// <summary>How rockets fly: out of the tube, round a bend, then home; and the longer they fly, the tighter they turn.</summary>
public sealed class Steering
{
    private const float LongestStep = 1, ArrivalDistance = 2, Swerve = 5, TighteningPeriod = 0.1f;

    private Vector3? _bend;                 // until it is the destination
    private double _timeToIncrement;

    /// <summary>Radians a second.</summary>
    public float RotateSpeed { get; set; } = 5;

    public Vector3 Destination { get; set; }

    /// <summary>The bend lies behind it: from now on its owner sets the destination.</summary>
    public bool IsHoming { get; private set; }

    /// <summary>A step by chance over the ground, no longer than so far along each axis.</summary>
    public static Vector3 Scatter(float max) => new(Game.Current.Random.Range(-max, max), 0, Game.Current.Random.Range(-max, max));

    /// <summary>Lays out its first way: so far straight on, then so much farther to the left, to the right or straight on.</summary>
    public void Launch(Transform rocket, float straight, float curved)
    {
        Destination = rocket.Position + (rocket.Forward * straight);
        _bend = Destination + (rocket.Forward * curved) + (rocket.Right * (Swerve * Game.Current.Random.Range(-1, 2)));
        (IsHoming, _timeToIncrement) = (false, 0);
    }

    /// <summary>Ten times a second it learns to turn faster, by so many radians a second.</summary>
    public void Tighten(float increment)
    {
        Clock clock = Game.Current.Clock;
        if (!clock.HasReached(_timeToIncrement))
            return;
        RotateSpeed += increment;
        _timeToIncrement = clock.Now + TighteningPeriod;
    }

    /// <summary>One physics step straight on, and a turn towards the destination.</summary>
    public void MoveForward(Transform rocket, float speed)
    {
        float seconds = Game.Current.Clock.Delta;
        rocket.Position += rocket.Forward * MathF.Min(speed * seconds, LongestStep);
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
