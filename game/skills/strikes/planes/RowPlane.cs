/// <summary>Plane that drops objects at a fixed interval while it is over the visible battlefield.</summary>
public abstract class RowPlane : StrikePlane
{
    /// <summary>Horizontal distance that a bomb covers while it falls.</summary>
    protected const float ForwardOffset = 10;

    private const float ArrivalDistance = 0.1f;

    /// <summary>Seconds between two drops.</summary>
    public required float DropDelay { get; init; }

    private double _timeToDrop;

    /// <summary>Drops an object if the interval is over and the plane is on screen. The last bomb may land outside, but still hits enemies at the edge.</summary>
    protected void DropWhenDue()
    {
        if (_timeToDrop >= Clock.Now || !ScreenManager.Instance!.IsOnScreen(Transform.Position))
            return;
        Drop();
        _timeToDrop = Clock.Now + DropDelay;
    }

    /// <summary>Moves forward, or destroys the plane at the end of its path.</summary>
    protected void Fly()
    {
        if (Vector3.Distance(Transform.Position, EndPosition) < ArrivalDistance)
            Object.Destroy();
        else
            MoveToEnd();
    }
}
