/// <summary>Flies in an arc to a point, frame by frame. <see cref="Projectile.MoveSpeed"/> pulls it down.</summary>
public abstract class ParabolaProjectile : Projectile
{
    /// <summary>What is seen of it. It turns with the flight.</summary>
    public SceneObject? gfx { get; init; }

    /// <summary>How steeply it starts, in degrees.</summary>
    public float parabolaAngle { get; init; } = 40;

    protected Vector3 TargetPos { get; set; }

    protected virtual IEnumerator<Wait> ParabolaMovement() => Parabola.Fly(Transform, gfx, TargetPos, parabolaAngle, MoveSpeed, Arrive);

    /// <summary>The arc is over.</summary>
    protected abstract void Arrive();
}
