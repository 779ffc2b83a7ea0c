/// <summary>Drops things at a fixed interval while it is over the visible battlefield.</summary>
public abstract class RowPlane : StrikePlane
{
    private const float ArrivalDistance = 0.1f;

    /// <summary>Seconds between two drops.</summary>
    public required float DropDelay { get; init; }

    private double _timeToDrop;

    /// <summary>Distance that a dropped thing flies on ahead while it falls.</summary>
    protected virtual float ForwardOffset => 0;

    protected abstract void Drop();

    /// <summary>Drops when it is time and the thing will land in the picture.</summary>
    protected void DropWhenDue()
    {
        ScreenManager screen = ScreenManager.Instance!;
        if (_timeToDrop >= Clock.Now || !screen.IsOnScreen(Transform.Position) || !screen.IsOnScreen(Transform.Position + (Transform.Forward * ForwardOffset)))
            return;
        Drop();
        _timeToDrop = Clock.Now + DropDelay;
    }

    /// <summary>Moves on, or removes the plane at the end of its way.</summary>
    protected void Fly()
    {
        if (Vector3.Distance(Transform.Position, EndPosition) < ArrivalDistance)
            Object.Destroy();
        else
            MoveToEnd();
    }
}
