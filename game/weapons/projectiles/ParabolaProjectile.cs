/// <summary>Flies in an arc to a point, frame by frame. <see cref="Projectile.MoveSpeed"/> pulls it down.</summary>
public abstract class ParabolaProjectile : Projectile
{
    /// <summary>What is seen of it. It turns with the flight.</summary>
    public SceneObject? gfx { get; init; }

    /// <summary>How steeply it starts, in degrees.</summary>
    public float parabolaAngle { get; init; } = 40;

    protected Vector3 TargetPos { get; set; }

    protected virtual IEnumerator<Wait> ParabolaMovement()
    {
        yield return Wait.NextFrame;
        var way = new Parabola(Transform.Position, TargetPos, parabolaAngle, MoveSpeed);
        Transform.Rotation = way.Rotation;
        for (float time = Clock.Delta; time < way.FlightTime; time += Clock.Delta)
        {
            Vector3 before = Transform.Position;
            Transform.Position = way.At(time);
            gfx?.Transform.LookAlong(Transform.Position - before);
            yield return Wait.NextFrame;
        }
        if (way.FlightTime > 0)
            Transform.Position = TargetPos;
        Arrive();
    }

    /// <summary>The arc is over.</summary>
    protected abstract void Arrive();
}
