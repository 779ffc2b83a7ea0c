/// <summary>Plane that crosses the battlefield once at a constant height.</summary>
public abstract class StrikePlane : Component
{
    /// <summary>Speed in units per second.</summary>
    public float moveSpeed { get; init; } = 100;

    /// <summary>Start position relative to the centre of the battlefield. Y is the height of the flight.</summary>
    public Vector3 startOffsetFromCenter { get; init; } = new(60, 100, -50);

    /// <summary>Plays once at the start of the flight.</summary>
    public AudioEvent? flyingSFX { get; init; }

    /// <summary>Damage of each dropped object.</summary>
    public float damage { get; set; }

    protected bool IsFlying { get; private set; }

    protected Vector3 EndPosition { get; private set; }

    /// <summary>Drops one object.</summary>
    public abstract void Drop();

    /// <summary>Returns the start position. Can be called on the template's sample.</summary>
    public Vector3 GetStartPos()
    {
        Vector3 center = ScreenManager.Instance!.MidCenter();
        return new Vector3(center.X + startOffsetFromCenter.X, startOffsetFromCenter.Y, center.Z + startOffsetFromCenter.Z);
    }

    /// <summary>Starts the flight.</summary>
    public void SetPath(Vector3 endPos)
    {
        Transform.Position = GetStartPos();
        Transform.LookAt(endPos);
        EndPosition = endPos;
        IsFlying = true;
        flyingSFX?.Play();
        FakeShadowDrawer.Instance?.RegisterShadowCaster(Object);
    }

    protected void MoveToEnd() => Transform.Position = Transform.Position.MoveTowards(EndPosition, moveSpeed * Clock.Delta);
}
