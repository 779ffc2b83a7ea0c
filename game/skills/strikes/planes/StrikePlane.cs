/// <summary>Flies across the battlefield once, at a constant height.</summary>
public abstract class StrikePlane : Component
{
    /// <summary>Units per second.</summary>
    public float moveSpeed { get; init; } = 100;

    /// <summary>X and z: from the middle of the battlefield to the start. Y: height of the flight.</summary>
    public Vector3 startOffsetFromCenter { get; init; } = new(60, 100, -50);

    /// <summary>Played once, when the flight begins.</summary>
    public AudioEvent? flyingSFX { get; init; }

    /// <summary>Damage of what it drops.</summary>
    public float damage { get; set; }

    protected bool IsFlying { get; private set; }

    protected Vector3 EndPosition { get; private set; }

    /// <summary>Where the flight begins. It can be asked of the template's sample.</summary>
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
