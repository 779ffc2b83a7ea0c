/// <summary>Plane that drops objects at a fixed interval while it is over the visible battlefield.</summary>
public abstract class RowPlane : StrikePlane
{
    private const float ArrivalDistance = 0.1f;

    /// <summary>Seconds between two drops.</summary>
    public required float DropDelay { get; init; }

    private double _timeToDrop;

    /// <summary>Horizontal distance that a dropped object covers while it falls.</summary>
    protected virtual float ForwardOffset => 0;

    /// <summary>Drops an object if the interval is over and the object would land on screen.</summary>
    protected void DropWhenDue()
    {
        ScreenManager screen = ScreenManager.Instance!;
        if (_timeToDrop >= Clock.Now || !screen.IsOnScreen(Transform.Position) || !screen.IsOnScreen(Transform.Position + (Transform.Forward * ForwardOffset)))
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
